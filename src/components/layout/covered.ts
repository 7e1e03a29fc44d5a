/** Hides what lies under the loader from screen readers. */
export const covered = {
  importantForAccessibility: 'no-hide-descendants',
  accessibilityElementsHidden: true,
} as const;
