import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { accountLook } from '@/components/accounts/accountLook';
import { usePageStart } from '@/components/texts/usePageStart';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

const titleOf = (currency: string) =>
  currency === EnumCurrency.USD ? getText('accountMovements.USDAccountTitle') : accountLook(currency).title;

/** An account's name. As high as the greeting on the peso page, so that the balance has the same place on all pages. */
export function AccountTitleBar({ currency }: { currency: string }) {
  return (
    <View style={styles.bar}>
      <Title
        {...usePageStart()}
        accessibilityRole="header"
        align="center"
        color={Colors.white}
        text={titleOf(currency)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
