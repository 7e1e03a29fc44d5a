import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Answers whether the text now lies on the clipboard. */
export const copy = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** The text on the clipboard, or an empty one. */
export const paste = (): Promise<string> => getStringAsync().catch(() => '');
