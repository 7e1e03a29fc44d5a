import * as SecureStore from 'expo-secure-store';

// A copy of the phone's memory on another phone must not carry them along.
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The store allows letters, digits, "." and "-" in a name; everything else is written as its number. */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/gu, (letter) => `_${letter.codePointAt(0)?.toString(16)}_`);

/** The phone's store of secrets. A text that can't be read counts as absent. */
export const getItem = (key: string): Promise<string | null> =>
  SecureStore.getItemAsync(nameOf(key), options).catch(() => null);
export const setItem = (key: string, value: string): Promise<void> =>
  SecureStore.setItemAsync(nameOf(key), value, options);
export const removeItem = (key: string): Promise<void> => SecureStore.deleteItemAsync(nameOf(key), options);
