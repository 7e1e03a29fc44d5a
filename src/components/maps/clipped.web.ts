import type { ViewStyle } from 'react-native';

/** What is only hidden could still be scrolled to, as by the keyboard's focus, and would pull the page along. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
