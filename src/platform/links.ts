import { Linking } from 'react-native';

/** Returns the link that opened the app, if any. */
export const initialLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL().catch(() => null)) ?? undefined;

/** Calls `listener` with each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export { buildShortLink } from './buildShortLink';
