import type { TextInputInstance } from 'react-native';

/** Focuses a field and opens the keyboard, even if that was closed while the field kept the focus. */
export function openKeyboard(field: TextInputInstance | null): void {
  field?.blur(); // without this, `focus()` does nothing then
  field?.focus();
}
