import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Copies a text. Resolves to whether that worked. */
export const copy = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Returns the text on the clipboard; an empty one if it can't be read. */
export const paste = (): Promise<string> => getStringAsync().catch(() => '');
