/** Keeps Android's screen reader from turning the page when it has read the last element of one. */
export const pagerRole = { accessibilityRole: 'pager' } as const;
