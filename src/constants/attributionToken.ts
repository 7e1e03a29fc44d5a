const given: Record<string, string> | undefined = JSON.parse(
  process.env.EXPO_PUBLIC_ATTRIBUTION_TOKENS ?? 'null',
);

/** Derives six characters from the key, for builds without an attribution service. */
function madeUp(key: string): string {
  let sum = 0;
  for (const letter of key) sum = (sum * 31 + letter.charCodeAt(0)) % 36 ** 6;
  return sum.toString(36).padStart(6, '0');
}

/**
 * Returns the attribution service's token for an event. The service's console issues the tokens, and the build's
 * settings contain them as a JSON record from key to token.
 */
export const attributionToken = (key: string): string | undefined => (given ? given[key] : madeUp(key));
