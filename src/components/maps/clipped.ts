import type { ViewStyle } from 'react-native';

/** Hides what lies beyond the view's edge. */
export const clipped: ViewStyle = { overflow: 'hidden' };
