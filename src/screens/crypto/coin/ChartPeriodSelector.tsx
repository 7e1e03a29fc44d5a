import { StyleSheet, View } from 'react-native';

import { TextView, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { chartPeriods } from './chartPeriods';

type Chip = keyof typeof chartPeriods;
type Props = { selected: Chip; onSelect: (chip: Chip) => void };

/** The chips to choose the period of the chart. */
export const ChartPeriodSelector = ({ selected, onSelect }: Props) => (
  <View role="radiogroup" aria-label={getText('crypto.coin.period')} style={styles.row}>
    {(Object.keys(chartPeriods) as Chip[]).map((chip) => (
      <Touchable
        key={chip}
        role="radio"
        aria-checked={chip === selected}
        hitSlop={8}
        onPress={() => onSelect(chip)}
        style={[styles.chip, chip === selected && { borderColor: Colors.darkGreen }]}
      >
        <TextView bold size={FontSizes.fontMin} color={Colors.darkGreen} text={chip} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    marginHorizontal: -6,
  },
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.transparent,
  },
});
