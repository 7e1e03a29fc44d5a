import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  label?: string | undefined;
  value: string;
  onPress?: (() => void) | undefined;
  borderBottomColor?: string | undefined;
  textColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string | undefined;
};

/** A value that looks like a text field but can't be edited. With `onPress` it is a button. */
export function MyReadOnlyTextInput({
  label = '',
  value,
  onPress,
  borderBottomColor = Colors.warmGray,
  textColor = Colors.warmGray,
  style,
  textStyle,
  testID,
}: Props) {
  return (
    <Touchable
      accessibilityRole={onPress ? 'button' : 'text'}
      disabled={!onPress}
      onPress={onPress}
      testID={testID}
      style={[styles.field, { borderBottomColor }, style]}
    >
      <TextView medium text={label} size={FontSizes.fontMin} color={Colors.warmGray} />
      <TextView text={value} color={textColor} style={textStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', minHeight: 44, paddingBottom: 8, gap: 4, borderBottomWidth: 1 },
});
