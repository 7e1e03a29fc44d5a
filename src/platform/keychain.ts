import * as SecureStore from 'expo-secure-store';

import { withMemory } from './withMemory';

// The secrets must not be restored on another phone from a backup.
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** Encodes a key for the store, which only allows letters, digits, "." and "-". */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/gu, (letter) => `_${letter.codePointAt(0)?.toString(16)}_`);

export const { getItem, setItem, removeItem } = withMemory({
  read: (key) => SecureStore.getItemAsync(nameOf(key), options),
  write: (key, value) => SecureStore.setItemAsync(nameOf(key), value, options),
  remove: (key) => SecureStore.deleteItemAsync(nameOf(key), options),
});
