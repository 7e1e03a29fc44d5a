import { StyleSheet } from 'react-native';

/**
 * How a field shows nothing of its own while the figures under it are drawn large. Its letters lie far to the left, so
 * that a tap anywhere puts the unseen caret behind the last one. They keep their size: Safari enlarges the page for a
 * field with small ones.
 */
export const hiddenField = {
  caretHidden: true,
  style: [StyleSheet.absoluteFill, { fontSize: 16, color: 'transparent', textIndent: '-999em' } as object],
};

export const spokenName = (name: string) => ({ accessibilityLabel: name });
