import { StyleSheet, View } from 'react-native';

import { accountLook } from '@/components/accounts/accountLook';
import { Title } from '@/components/texts/Title';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

const titleOf = (currency: string) =>
  currency === EnumCurrency.USD ? getText('accountMovements.USDAccountTitle') : accountLook(currency).title;

/** Where the greeting stands on the peso page, and as high: the balance keeps its place from page to page. */
export function AccountTitleBar({ currency }: { currency: string }) {
  return (
    <View accessibilityRole="header" style={styles.bar}>
      <Title align="center" color={Colors.white} text={titleOf(currency)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
