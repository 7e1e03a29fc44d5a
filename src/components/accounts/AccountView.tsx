import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { useAmountMask } from '@/store/useAmountMask';
import Formatter from '@/utils/Formatter';
import type { FormattedAccount } from '@/utils/formatAccount';

/** An account by its number and balance, as a row of `AccountSelector`. */
export function AccountView({ account }: { account: FormattedAccount }) {
  const mask = useAmountMask();
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <SecondLine text={getText('account.accountNumberShort')} />
        <SecondLine text={account.account} />
      </View>
      <Title text={`${account.symbol.toUpperCase()} ${mask(Formatter.currency(account.amount, '', 2))}`} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, justifyContent: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
