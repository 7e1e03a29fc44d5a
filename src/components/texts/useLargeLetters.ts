import { useWindowDimensions } from 'react-native';

/**
 * With letters this much larger than usual, what stands side by side stands one above the other. On a narrow phone that
 * is sooner.
 */
export function useLargeLetters(): boolean {
  const { fontScale, width } = useWindowDimensions();
  return fontScale >= 1.5 || width / fontScale < 260;
}
