import { StyleSheet, View } from 'react-native';

import { SecondLine, Title, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { MepHistoryItem } from '@/services/DollarMepService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

import { isPurchase } from './isPurchase';
import { movementAmount, unitOf } from './movementAmount';

type Props = { movement: MepHistoryItem; onPress: () => void };

/** A row of the history: dollars bought, credited or sold. */
export function MepMovementRow({ movement, onPress }: Props) {
  const unit = unitOf(movement) === '$' ? '$' : 'USD ';
  return (
    <Touchable onPress={onPress} style={[GlobalStyles.card, styles.row]} testID="MepMovementRow">
      <View style={styles.words}>
        <Title text={getText(isPurchase(movement) ? 'dolarMep.youBoughtMep' : 'dolarMep.youSoldMep')} />
        <SecondLine text={Formatter.date(movement.operation.created)} />
      </View>
      <Title align="right" text={Formatter.currency(movementAmount(movement), unit)} />
      <Zivu name="chevron-right" size={24} color={Colors.mineShaft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
  },
  words: { flex: 1 },
});
