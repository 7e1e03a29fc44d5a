/** Empty in browsers, which don't know the role. */
export const pagerRole = {};
