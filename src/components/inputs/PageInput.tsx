import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { TextInput, type TextInputProps } from './TextInput';

/** What a `FieldPage` asks for, in large letters in its middle, and what is wrong with it. */
export const PageInput = (props: TextInputProps) => (
  <TextInput
    autoCorrect={false}
    textAlign="center"
    fontSize={FontSizes.fontTitle}
    placeholderTextColor={Colors.warmGray}
    customErrorMessageStyle={styles.error}
    {...props}
  />
);

const styles = StyleSheet.create({ error: { textAlign: 'center', color: Colors.banelcoRed } });
