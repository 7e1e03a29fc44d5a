/**
 * Makes screen readers say these words instead of the content. Without a role, browsers ignore the name and read the
 * content.
 */
export const spokenAs = (words: string) => ({ role: 'img', 'aria-label': words }) as const;
