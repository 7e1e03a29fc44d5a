import { StyleSheet, useWindowDimensions } from 'react-native';

import { fittingSize } from '@/components/texts/fittingSize';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextInput, type TextInputProps } from './TextInput';

/** The large, centred text field of a `FieldPage`, with its error. */
export function PageInput({ fontSize = FontSizes.fontTitle, ...field }: TextInputProps) {
  const { width, fontScale } = useWindowDimensions();
  const { value = '', placeholder = '' } = field;
  // Enlarges the text only as far as it fits. With the placeholder measured, too, the first letter doesn't resize it.
  const longest = value.length > placeholder.length ? value : placeholder;
  const whole = fittingSize(longest, (width - 32) / fontScale, fontSize);
  return (
    <TextInput
      autoCorrect={false}
      textAlign="center"
      fontSize={Math.max(whole, Math.ceil(fontSize / fontScale))}
      placeholderTextColor={Colors.warmGray}
      customErrorMessageStyle={styles.error}
      {...field}
    />
  );
}

const styles = StyleSheet.create({ error: { textAlign: 'center', color: Colors.banelcoRed } });
