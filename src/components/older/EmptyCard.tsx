import { View } from 'react-native';

import { CardGenericWidth } from '@/constants/Constants';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** Keeps the room of a card that isn't there yet. */
export const EmptyCard = () => (
  <View style={[GlobalStyles.card, CardGenericWidth, { margin: 5, backgroundColor: Colors.grayAlto }]} />
);
