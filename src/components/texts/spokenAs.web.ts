/** Makes screen readers say these words instead of the content. Browsers ignore a name without a role. */
export const spokenAs = (words: string) => ({ role: 'img', 'aria-label': words }) as const;
