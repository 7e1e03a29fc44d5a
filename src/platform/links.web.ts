/** Returns the URL with which the page was opened. The address bar may show another one by now. */
export async function initialLink(): Promise<string | undefined> {
  const [opening] = performance.getEntriesByType('navigation');
  if (!opening?.name.startsWith('http')) return undefined;
  const { pathname, search } = new URL(opening.name);
  return pathname + search === '/' ? undefined : opening.name;
}

/** Does nothing: in a browser, a link loads the page again. */
export const onLink = (_listener: (url: string) => void) => () => undefined;

export { buildShortLink } from './buildShortLink';
