/**
 * Makes screen readers say these words instead of the content. A view with texts also has to be `accessible`. Anything
 * else isn't, so that it is read with the row around it.
 */
export const spokenAs = (words: string) => ({ accessibilityLabel: words });
