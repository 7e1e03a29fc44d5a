import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Copies a text. Resolves to whether that worked. */
export const copy = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Returns the text on the clipboard, or `undefined` if the app can't read it. */
export const paste = (): Promise<string | undefined> => getStringAsync().catch(() => undefined);
