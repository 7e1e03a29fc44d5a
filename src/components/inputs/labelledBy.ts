import { Platform } from 'react-native';

/**
 * Names a field for screen readers after the text with this `nativeID`. iPhones can't connect the two, so there the field
 * gets the same `text`.
 */
export const labelledBy = (id: string, text: string) =>
  Platform.OS === 'ios' ? { 'aria-label': text } : { 'aria-labelledby': id };
