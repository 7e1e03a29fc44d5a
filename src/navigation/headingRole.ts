/**
 * Makes a header's title a heading. On phones that is the text itself: a view around it would have the same words for
 * Android's screen reader, which then reads them twice.
 */
export const headingRole = { box: {}, text: { accessibilityRole: 'header' } } as const;
