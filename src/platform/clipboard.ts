import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Copies a text. Resolves to whether that worked. Android's preview and keyboards don't show one that `isSensitive`. */
export const copy = (text: string, { isSensitive = false } = {}): Promise<boolean> =>
  setStringAsync(text, { android: { isSensitive } }).catch(() => false);

/** Returns the text on the clipboard, or `undefined` if the app can't read it. */
export const paste = (): Promise<string | undefined> => getStringAsync().catch(() => undefined);
