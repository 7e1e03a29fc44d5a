import type { ViewStyle } from 'react-native';

/** Hides what lies beyond the view's edge. With `hidden`, browsers would still scroll to a focused element there. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
