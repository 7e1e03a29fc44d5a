import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BodyText } from '@/components/texts/BodyText';

import { TickBox, type TickBoxProps } from './TickBox';

type Props = TickBoxProps & {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** A check box with its text. Both can be pressed. */
export const CheckRow = ({ text, onPress, style, testID = 'checkBox', ...box }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={box.isChecked}
    onPress={onPress}
    style={[styles.row, style]}
    testID={testID}
  >
    <TickBox {...box} />
    <BodyText text={text} style={styles.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flexShrink: 1 },
});
