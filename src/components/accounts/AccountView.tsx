import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { UserPreferencesContext } from '@/store/UserPreferencesContext';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import type { FormattedAccount } from '@/utils/formatAccount';

/** An account by its number and balance, as a row of `AccountSelector`. */
export function AccountView({ account }: { account: FormattedAccount }) {
  const { isVisible } = use(UserPreferencesContext);
  const amount = isVisible ? Formatter.currency(account.amount, '', 2) : '●●●●';
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <TextView
          size={FontSizes.fontMin}
          color={Colors.newGray}
          text={getText('account.accountNumberShort')}
        />
        <TextView size={FontSizes.fontMin} color={Colors.newGray} text={account.account} />
      </View>
      <TextView
        semiBold
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={`${account.symbol.toUpperCase()} ${amount}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, justifyContent: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
