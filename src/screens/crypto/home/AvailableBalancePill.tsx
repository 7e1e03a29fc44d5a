import { StyleSheet, View } from 'react-native';

import { BodyText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

/** The balance in pesos that is available to buy coins. */
export function AvailableBalancePill({ balance }: { balance: number }) {
  const mask = useAmountMask();
  return (
    <View accessible style={styles.pill}>
      <BodyText color={Colors.white} text={getText('crypto.home.available')} />
      <Title color={Colors.white} text={mask(Formatter.currency(balance))} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    justifyContent: 'center',
    columnGap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Colors.darkBlue,
  },
});
