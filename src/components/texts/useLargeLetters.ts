import { useWindowDimensions } from 'react-native';

/** Whether the system's text size is so large that columns have to be stacked. On a narrow phone that is sooner. */
export function useLargeLetters(): boolean {
  const { fontScale, width } = useWindowDimensions();
  return fontScale >= 1.5 || width / fontScale < 260;
}
