import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Touchable, Zivu } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { PaymentReceiptEntry } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

type Props = { payment: PaymentReceiptEntry; onPress: () => void };

/** A payment in the list. Pressing it opens the receipt. */
export const PayConstancyItem = ({ payment: { amount, currency = 'ARS', date }, onPress }: Props) => (
  <Touchable onPress={onPress} style={[GlobalStyles.card, styles.card]} testID="PayConstancyItem">
    <Zivu name="receiptCard" size={24} color={Colors.dodgerBlue} />
    <View>
      <SecondLine text={getText('creditCardStatements.payMade')} />
      <Title text={Formatter.currency(amount, symbolOf(currency))} />
      <SecondLine text={Formatter.date(date, 'DD/MM/YYYY')} />
    </View>
    <Zivu name="chevron-right" size={20} color={Colors.mineShaft} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
});
