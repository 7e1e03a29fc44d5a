import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { announced } from '@/components/layout/announced';
import { Chip } from '@/components/texts/Chip';

type Props = { text: string | undefined; style?: StyleProp<ViewStyle> };

/**
 * Says why an amount isn't accepted. It must also be rendered without a text, because browsers only announce what
 * appears in a region that was there before.
 */
export const AmountProblem = ({ text, style }: Props) => (
  <View {...announced} style={[styles.line, style]}>
    {text ? <Chip error text={text} style={styles.problem} /> : null}
  </View>
);

const styles = StyleSheet.create({ line: { alignItems: 'center' }, problem: { marginTop: 12 } });
