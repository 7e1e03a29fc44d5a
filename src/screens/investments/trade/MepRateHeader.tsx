import { StyleSheet, View } from 'react-native';

import { BodyText, Figures, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

type Props = {
  importToCredit: number;
  symbol: string;
  /** The price that is sent with the order. */
  rate: number;
};

/** The estimated amount that a trade brings, and its price. */
export const MepRateHeader = ({ importToCredit, symbol, rate }: Props) => (
  <View style={styles.header}>
    <BodyText align="center" color={Colors.newGray} text={getText('dolarMep.estimatedToAccredit')} />
    <Figures bold align="center" text={Formatter.currencyWithSpace(importToCredit, symbol)} />
    <View style={styles.rate}>
      <BodyText text={getText(symbol === '$' ? 'dolarMep.rateSale' : 'dolarMep.rate', { rate })} />
      <Zivu name="information-outline" size={16} color={Colors.newGray} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 16, paddingBottom: 8 },
  rate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
