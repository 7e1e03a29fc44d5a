import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Returns the position of the home's floating tab bar. `room` is the padding at the end of pages that scroll under it.
 * `scroller` is a style for their scroll views: browsers then don't leave a focused element hidden under the bar.
 */
export function useTabBarPlace() {
  const insets = useSafeAreaInsets();
  const height = 64;
  const bottom = Math.max(24, insets.bottom + 8);
  const room = bottom + height + 24;
  return { height, bottom, room, scroller: { scrollPaddingBottom: room } as ViewStyle };
}
