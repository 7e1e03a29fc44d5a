import { StyleSheet } from 'react-native';

/**
 * Makes a field invisible over the large figures that are drawn for it. Its text lies far to the left, so that a tap
 * anywhere puts the caret at the end. The text keeps its size, because Safari zooms in on fields with small text.
 */
export const hiddenField = {
  caretHidden: true,
  style: [StyleSheet.absoluteFill, { fontSize: 16, color: 'transparent', textIndent: '-999em' } as object],
};

export const spokenName = (name: string) => ({ accessibilityLabel: name });
