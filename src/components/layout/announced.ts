/**
 * Makes screen readers announce what appears in a view. `collapsable` keeps Android from removing a view that draws
 * nothing itself, and its live region with it.
 */
export const announced = { accessibilityLiveRegion: 'polite', collapsable: false } as const;
