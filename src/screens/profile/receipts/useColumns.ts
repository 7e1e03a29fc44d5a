import { useWindowDimensions } from 'react-native';

/** Whether three columns fit without breaking words. They don't on very narrow phones, nor with large fonts. */
export function useColumns(): boolean {
  const { fontScale, width } = useWindowDimensions();
  return width / fontScale >= 350;
}
