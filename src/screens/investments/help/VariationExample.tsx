import { StyleSheet, View } from 'react-native';

import { SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { VariationBadge } from './VariationBadge';

/** An example of how the dollar's price changes when the prices of its two bonds move apart. */
export const VariationExample = ({ isDown }: { isDown: boolean }) => (
  <View style={styles.row}>
    <View style={styles.bonds}>
      <SecondLine text={getText('dolarMep.variationFaqs.al30')} />
      <VariationBadge isDown={isDown} />
      <SecondLine text="+" />
      <SecondLine text={getText('dolarMep.variationFaqs.al30D')} />
      <VariationBadge isDown={!isDown} />
    </View>
    <VariationBadge isDown={isDown} text={getText('dolarMep.variationFaqs.mep')} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  bonds: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
