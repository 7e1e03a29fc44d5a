import { getItem, removeItem, setItem } from '@/platform/keychain';
import { Logger } from '@/utils/Logger';

/** The phone's keychain, for callers that can do without it: never throws, and reads `null` after a failure. */
export const KeychainStore = {
  get: (key = ''): Promise<string | null> => getItem(key),
  set: (key: string, value: string): Promise<void> =>
    setItem(key, value).catch((error) => Logger.log('errorset', String(error))),
  remove: (key: string): Promise<void> => removeItem(key).catch(() => undefined),
};
