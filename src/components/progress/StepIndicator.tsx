import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { steps?: number; currentStep?: number; style?: StyleProp<ViewStyle> };

/** The progress of a form with several steps, counted from 0. New code takes this one. */
export function StepIndicator({ steps = 4, currentStep = 1, style }: Props) {
  const reached = Math.min(currentStep + 1, steps);
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={reached}
      aria-label={getText('spoken.step', { step: reached, count: steps })}
      style={[styles.row, style]}
    >
      {[...Array(steps).keys()].map((step) => (
        <View
          key={step}
          style={[styles.bar, { backgroundColor: step <= currentStep ? Colors.springGreen : Colors.white }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, bar: { flex: 1, height: 3 } });
