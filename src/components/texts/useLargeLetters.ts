import { useWindowDimensions } from 'react-native';

/** Whether the text size is so large that columns have to be stacked. On narrow phones, a smaller size is enough. */
export function useLargeLetters(): boolean {
  const { fontScale, width } = useWindowDimensions();
  return fontScale >= 1.5 || width / fontScale < 260;
}
