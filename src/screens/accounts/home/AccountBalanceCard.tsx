import { StyleSheet, View } from 'react-native';

import { AccountAmount, BodyText } from '@/components';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { Colors } from '@/theme/Colors';

import { CbuShareButton } from './CbuShareButton';
import { DropdownAccountSelector } from './DropdownAccountSelector';
import { MovementsLink } from './MovementsLink';

type Props = { account: SavingAccount; accounts: readonly SavingAccount[]; moveTo: (index: number) => void };

/** The dark card in the blue header of an account page, with the balance. */
export function AccountBalanceCard({ account, accounts, moveTo }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <BodyText medium color={Colors.white} text={getText('WOC.account')} />
        <DropdownAccountSelector account={account} accounts={accounts} moveTo={moveTo} />
        <View style={styles.end}>
          <CbuShareButton account={account} />
        </View>
      </View>
      <View style={styles.row}>
        <AccountAmount amount={account.countableBalance} isoName={account.currency} />
        <View style={styles.end}>
          <MovementsLink account={account} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 92,
    marginHorizontal: 16,
    marginTop: 4,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 12,
    gap: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  /** Items that don't fit wrap to the next line, still aligned to the right. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  end: { marginLeft: 'auto' },
});
