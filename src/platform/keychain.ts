import * as SecureStore from 'expo-secure-store';

// The secrets must not be restored on another phone from a backup.
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** Encodes a key for the store, which only allows letters, digits, "." and "-". */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/gu, (letter) => `_${letter.codePointAt(0)?.toString(16)}_`);

/** Reads a text from the phone's keychain. `null` if there is none, or if it can't be read. */
export const getItem = (key: string): Promise<string | null> =>
  SecureStore.getItemAsync(nameOf(key), options).catch(() => null);
export const setItem = (key: string, value: string): Promise<void> =>
  SecureStore.setItemAsync(nameOf(key), value, options);
export const removeItem = (key: string): Promise<void> => SecureStore.deleteItemAsync(nameOf(key), options);
