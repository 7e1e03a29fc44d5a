import { StyleSheet, View } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { ContactSubAccount } from '@/services/ContactsService.types';
import { Colors } from '@/theme/Colors';

import { ContactAccountRow } from './ContactAccountRow';

type Props = { account: ContactSubAccount; onPress: () => void; onDelete: () => void };

/** A row for a contact's account. A press sends money there, and a button deletes the account. */
export function DeletableAccountRow({ account, onPress, onDelete }: Props) {
  const name = account.alias || account.cbu;
  return (
    <View style={styles.row}>
      <View style={styles.account}>
        <ContactAccountRow
          account={account}
          onPress={onPress}
          right={<Zivu name="transferMoney" size={24} stroke={Colors.dodgerBlue} />}
          style={styles.texts}
        />
      </View>
      <Touchable
        accessibilityLabel={getText('contact.spoken.deleteAccount', { account: name })}
        onPress={onDelete}
        style={styles.trash}
        testID={`${name}.deleteAccountButton`}
      >
        <Zivu name="trash" size={24} stroke={Colors.newGray} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  account: { flex: 1 },
  texts: { paddingRight: 8 },
  trash: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
