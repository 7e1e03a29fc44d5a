/** Browsers let nothing without a role have a name, and read on what is inside. */
export const spokenAs = (words: string) => ({ role: 'img', 'aria-label': words }) as const;
