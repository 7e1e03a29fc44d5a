import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Where the home's tab bar floats, the room that what scrolls under it leaves at its end, and a style for the scroll
 * view itself: by that a browser brings what the keyboard reaches out from under the bar.
 */
export function useTabBarPlace() {
  const insets = useSafeAreaInsets();
  const height = 64;
  const bottom = Math.max(24, insets.bottom + 8);
  const room = bottom + height + 24;
  return { height, bottom, room, scroller: { scrollPaddingBottom: room } as ViewStyle };
}
