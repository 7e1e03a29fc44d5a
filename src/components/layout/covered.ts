/** Keeps a screen reader from pressing what lies under the loader. */
export const covered = {
  importantForAccessibility: 'no-hide-descendants',
  accessibilityElementsHidden: true,
} as const;
