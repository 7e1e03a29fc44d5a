import AsyncStorage from '@react-native-async-storage/async-storage';

/** Reads a text from the device's storage; in a browser, from its local storage. Never put secrets there. */
export const getItem = (key: string): Promise<string | null> => AsyncStorage.getItem(key);
export const setItem = (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value);
export const removeItem = (key: string): Promise<void> => AsyncStorage.removeItem(key);
export const getKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();
/** Writes all entries or none, so that nobody reads a new one beside an old one. */
export const setItems = (entries: Record<string, string>): Promise<void> =>
  AsyncStorage.multiSet(Object.entries(entries));
