import { StyleSheet, View } from 'react-native';

import { ListItem2, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

/** The way to somebody who isn't a contact yet. */
export const AddContactButton = ({ onPress }: { onPress: () => void }) => (
  <View style={GlobalStyles.card}>
    <ListItem2
      title={getText('contact.add')}
      left={
        <View style={styles.circle}>
          <Zivu name="addContact" size={24} stroke={Colors.blueText} />
        </View>
      }
      onPress={onPress}
      testID="AddContactButton"
    />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.labelBlue,
  },
});
