import { StyleSheet, View } from 'react-native';

import { SecondLine, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { ConfirmBox } from './ConfirmBox';

type Side = { title: string; amount: number; unit: string };

/** The two amounts of a trade, side by side: what is debited and what it should bring. */
export const TradeAmounts = ({ sides }: { sides: readonly Side[] }) => (
  <ConfirmBox title={getText('dolarMep.buyingDetails')}>
    <View style={styles.sides}>
      {sides.map(({ title, amount, unit }) => (
        <View key={title} accessible style={styles.side}>
          <SecondLine text={title} />
          <Title text={Formatter.currencyWithSpace(amount, unit)} />
        </View>
      ))}
    </View>
    <View style={styles.notice}>
      <SecondLine text={getText('dolarMep.disclaimer')} />
    </View>
  </ConfirmBox>
);

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  side: { flexGrow: 1 },
  notice: { padding: 12, borderRadius: 8, backgroundColor: Colors.inputBackgroundGray },
});
