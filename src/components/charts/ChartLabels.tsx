import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { ChartPoint } from './ChartPoint';
import type { Spot } from './chartCurve';

type Props = {
  points: ChartPoint[];
  spots: Spot[];
  selected: number | undefined;
  /** The space that one label needs. */
  width: number;
};

/** The labels below a chart. Where they would overlap, only every second or third is shown, counted from the last. */
export function ChartLabels({ points, spots, selected, width }: Props) {
  const [first, second] = spots;
  const every = first && second ? Math.max(Math.ceil(width / Math.max(second.x - first.x, 1)), 1) : 1;
  return (
    <View aria-hidden pointerEvents="none" style={styles.labels}>
      {/* Gives the row its height, since the labels have absolute positions. */}
      <TextView maxFontSizeMultiplier={1.3} size={FontSizes.ten} text=" " />
      {spots.map(({ x }, index) =>
        (spots.length - 1 - index) % every === 0 ? (
          <View key={x} style={[styles.label, { left: x - width, width: 2 * width }]}>
            <TextView
              align="center"
              lines={1}
              maxFontSizeMultiplier={1.3}
              semiBold={index === selected}
              size={FontSizes.ten}
              color={index === selected ? Colors.mineShaft : Colors.newGray}
              text={points[index]?.label}
            />
          </View>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { paddingTop: 8 },
  label: { position: 'absolute', top: 8, alignItems: 'center' },
});
