import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type TrackingColor = { backgroundColor: string; borderColor: string; lineColor: string };

type Props = {
  color: TrackingColor;
  hideLine: boolean;
  showDash: boolean;
  dashColor: string;
  /** Shown beside the dot. */
  labelComponent: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** An event on a timeline: a dot, and the line to the next one. */
export const Tracking = ({ color, hideLine, showDash, dashColor, labelComponent, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.track}>
      <View
        style={[styles.dot, { backgroundColor: color.backgroundColor, borderColor: color.borderColor }]}
      />
      {hideLine ? null : (
        <View
          style={[
            styles.line,
            showDash
              ? { borderStyle: 'dashed', borderColor: dashColor, borderLeftWidth: 2 }
              : { backgroundColor: color.lineColor },
          ]}
        />
      )}
    </View>
    <View style={styles.label}>{labelComponent}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 50 },
  track: { width: 10, alignItems: 'center' },
  dot: { width: 10, height: 10, marginTop: 3, borderWidth: 2, borderRadius: 5 },
  /** As long as the text of its event, so that the timeline has no gaps. */
  line: { flexGrow: 1, minHeight: 37, width: 2 },
  label: { flex: 1, paddingBottom: 12 },
});
