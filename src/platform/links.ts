import { Linking } from 'react-native';

/** The link that opened the app, if one did. */
export const initialLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL().catch(() => null)) ?? undefined;

/** Tells the links that reach the app while it runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

export { buildShortLink } from './buildShortLink';
