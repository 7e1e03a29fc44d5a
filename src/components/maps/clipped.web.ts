import type { ViewStyle } from 'react-native';

/**
 * Hides what lies beyond the view's edge. With `hidden`, a browser could still scroll there to show a focused element.
 */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
