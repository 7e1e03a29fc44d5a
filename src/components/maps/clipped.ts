import type { ViewStyle } from 'react-native';

/** Shows nothing of what lies beyond the view's edge. */
export const clipped: ViewStyle = { overflow: 'hidden' };
