import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value store of texts; in a browser, its local storage. Nothing secret goes here. */
export const getItem = (key: string): Promise<string | null> => AsyncStorage.getItem(key);
export const setItem = (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value);
export const removeItem = (key: string): Promise<void> => AsyncStorage.removeItem(key);
export const getKeys = (): Promise<readonly string[]> => AsyncStorage.getAllKeys();
/** All of them or none: nobody reads a new entry beside an old one. */
export const setItems = (entries: Record<string, string>): Promise<void> =>
  AsyncStorage.multiSet(Object.entries(entries));
