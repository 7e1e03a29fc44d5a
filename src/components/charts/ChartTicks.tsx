import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { ticks: { text: string; y: number }[] };

/** The numbers beside a chart, each at its height. The widest one sets the column's width. */
export const ChartTicks = ({ ticks }: Props) => (
  <View aria-hidden>
    {ticks.map(({ text, y }) => (
      <View key={y} style={[styles.tick, { top: y }]}>
        <TextView
          align="right"
          maxFontSizeMultiplier={1.3}
          size={FontSizes.ten}
          color={Colors.newGray}
          style={styles.number}
          text={text}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  /** Takes up no height, but gives the text some: Android hides a text in a box without height. */
  tick: { height: 20, marginVertical: -10, justifyContent: 'center' },
  number: { flexShrink: 0 },
});
