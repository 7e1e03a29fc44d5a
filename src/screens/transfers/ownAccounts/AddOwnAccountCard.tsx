import { View } from 'react-native';

import { ListItem2, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** A card that invites customers to save their accounts at other banks. */
export const AddOwnAccountCard = ({ onPress }: { onPress: () => void }) => (
  <View style={GlobalStyles.card}>
    <ListItem2
      title={getText('transfers.scheduleYourAccounts')}
      right={<Zivu name="plusWithCircle" size={24} stroke={Colors.dodgerBlue} />}
      onPress={onPress}
      testID="AddOwnAccountCard"
    />
  </View>
);
