import { View } from 'react-native';

import { ListItem2, Zivu } from '@/components';
import { RoundBadge } from '@/components/drawings/RoundBadge';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** A button to enter the account of somebody who isn't a contact yet. */
export const AddContactButton = ({ onPress }: { onPress: () => void }) => (
  <View style={GlobalStyles.card}>
    <ListItem2
      title={getText('contact.add')}
      left={
        <RoundBadge size={40}>
          <Zivu name="addContact" size={24} stroke={Colors.blueText} />
        </RoundBadge>
      }
      onPress={onPress}
      testID="AddContactButton"
    />
  </View>
);
