/** The address that the page was opened with: by now the bar may show another. */
export async function initialLink(): Promise<string | undefined> {
  const [opening] = performance.getEntriesByType('navigation');
  if (!opening || !URL.canParse(opening.name)) return undefined;
  const { pathname, search } = new URL(opening.name);
  return pathname + search === '/' ? undefined : opening.name;
}

/** A new address opens the page anew. */
export const onLink = (_listener: (url: string) => void) => () => undefined;

export { buildShortLink } from './buildShortLink';
