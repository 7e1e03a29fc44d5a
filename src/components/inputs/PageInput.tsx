import { StyleSheet, useWindowDimensions } from 'react-native';

import { fittingSize } from '@/components/texts/fittingSize';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextInput, type TextInputProps } from './TextInput';

/** What a `FieldPage` asks for, in large letters in its middle, and what is wrong with it. */
export function PageInput({ fontSize = FontSizes.fontTitle, ...field }: TextInputProps) {
  const { width, fontScale } = useWindowDimensions();
  // The system's letter size enlarges a text as long as it isn't cut.
  const whole = fittingSize(field.value || field.placeholder || '', (width - 32) / fontScale, fontSize);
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
