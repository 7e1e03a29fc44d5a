import { StyleSheet } from 'react-native';

/**
 * How a field shows nothing of its own while the figures under it are drawn large. Its letters are tiny, so that a tap
 * anywhere puts the unseen caret behind the last one. The caret has no colour but is there: without one, Android
 * offers no "paste".
 */
export const hiddenField = {
  cursorColor: 'transparent',
  selectionColor: 'transparent',
  selectionHandleColor: 'transparent',
  style: [StyleSheet.absoluteFill, { padding: 0, fontSize: 1, color: 'transparent' }],
};

/** Android's reader says what stands in a field and its hint, but no label. */
export const spokenName = (name: string) => ({
  accessibilityLabel: name,
  placeholder: name,
  placeholderTextColor: 'transparent',
});
