/** What a screen reader says in place of all that is drawn inside. */
export const spokenAs = (words: string) => ({ accessible: true, accessibilityLabel: words });
