/**
 * Lets a screen reader say what appears in a view. Android would otherwise drop a view that draws nothing itself, and
 * its live region with it.
 */
export const announced = { accessibilityLiveRegion: 'polite', collapsable: false } as const;
