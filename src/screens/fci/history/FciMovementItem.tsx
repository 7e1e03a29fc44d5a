import { StyleSheet, View } from 'react-native';

import { ListItem2, SecondLine, Title, Zivu } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { MovementFciTypes } from '@/constants/EnumFunds';
import { getText } from '@/i18n/getText';
import type { FciOperation } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

/** An order from the savings account's point of view: money put into a fund has a minus. */
export function FciMovementItem({ item }: { item: FciOperation }) {
  const isIn = item.type === MovementFciTypes.SUBSCRIPTION;
  const amount = Formatter.currency(item.amount, symbolOf(item.currency));
  return (
    <ListItem2
      left={
        <View style={styles.tile}>
          <Zivu name="chartLineUp" size={16} stroke={Colors.mineShaft} />
        </View>
      }
      title={getText(isIn ? 'fci.investedInAFund' : 'fci.withdrewFromAFund')}
      additionalData={<SecondLine text={Formatter.date(item.operation.created)} />}
      right={
        <Title
          align="right"
          color={isIn ? Colors.mineShaft : Colors.greenGoal2}
          text={isIn ? `-${amount}` : amount}
        />
      }
      style={styles.row}
      testID="FciMovementItem"
    />
  );
}

const styles = StyleSheet.create({
  /** On white: the green of an income would be too pale on grey. */
  row: { borderRadius: 0, backgroundColor: Colors.white },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
