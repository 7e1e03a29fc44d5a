import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextView } from './TextView';

type Props = {
  text: string;
  /** Whether it is an error. Its parent must be `announced`, as in `AmountProblem`. */
  error?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A short hint on a coloured background, like the balance above an amount. */
export const Chip = ({ text, error = false, style }: Props) => (
  <View style={[styles.chip, error && styles.error, style]}>
    <TextView
      medium
      align="center"
      size={FontSizes.fontSubTitle}
      color={error ? Colors.banelcoRed : Colors.blueText}
      text={text}
    />
  </View>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 16, backgroundColor: Colors.labelBlue },
  error: { backgroundColor: 'rgba(255, 65, 65, 0.1)' },
});
