/** Makes a header's title a heading. In browsers that is the box around it, which takes the focus on a new page. */
export const headingRole = { box: { accessibilityRole: 'header' }, text: {} } as const;
