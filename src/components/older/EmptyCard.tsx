import { View } from 'react-native';

import { CardGenericWidth } from '@/constants/Constants';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** Reserves the space of a card that isn't loaded yet. */
export const EmptyCard = () => (
  <View style={[GlobalStyles.card, CardGenericWidth, { margin: 5, backgroundColor: Colors.grayAlto }]} />
);
