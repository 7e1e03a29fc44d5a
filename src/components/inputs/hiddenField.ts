import { StyleSheet } from 'react-native';

/**
 * Makes a field invisible over the large figures that are drawn for it. Its text is tiny, so that a tap anywhere puts
 * the caret at the end. The caret is transparent, not hidden: without one, Android offers no "paste".
 */
export const hiddenField = {
  cursorColor: 'transparent',
  selectionColor: 'transparent',
  selectionHandleColor: 'transparent',
  style: [StyleSheet.absoluteFill, { padding: 0, fontSize: 1, color: 'transparent' }],
};

/** Names a field for screen readers. Android's reads a field's text and placeholder, but not its label. */
export const spokenName = (name: string) => ({
  accessibilityLabel: name,
  placeholder: name,
  placeholderTextColor: 'transparent',
});
