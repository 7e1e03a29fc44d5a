import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where the home's tab bar floats, and the room that what scrolls under it leaves at its end. */
export function useTabBarPlace() {
  const insets = useSafeAreaInsets();
  const height = 64;
  const bottom = Math.max(24, insets.bottom + 8);
  return { height, bottom, room: bottom + height + 24 };
}
