/**
 * The attribution service's token of each event, by the event's key: 6 characters that the service's console
 * gives out. They come as one JSON record in the build's settings.
 */
export const attributionTokens: Readonly<Record<string, string | undefined>> = JSON.parse(
  process.env.EXPO_PUBLIC_ATTRIBUTION_TOKENS ?? '{}',
);
