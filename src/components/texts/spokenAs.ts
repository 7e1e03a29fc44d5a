/** Makes screen readers say these words instead of the content. */
export const spokenAs = (words: string) => ({ accessible: true, accessibilityLabel: words });
