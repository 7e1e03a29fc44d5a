const given: Record<string, string> | undefined = JSON.parse(
  process.env.EXPO_PUBLIC_ATTRIBUTION_TOKENS ?? 'null',
);

/** Six characters out of the key, for a bank without an attribution service to give tokens out. */
function madeUp(key: string): string {
  let sum = 0;
  for (const letter of key) sum = (sum * 31 + letter.charCodeAt(0)) % 36 ** 6;
  return sum.toString(36).padStart(6, '0');
}

/**
 * The token under which the attribution service knows an event. Its console gives them out; they come as one JSON
 * record, from key to token, in the build's settings.
 */
export const attributionToken = (key: string): string | undefined => (given ? given[key] : madeUp(key));
