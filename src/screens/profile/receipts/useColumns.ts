import { useWindowDimensions } from 'react-native';

/** Whether three columns stand side by side without breaking a word: not on the narrowest phones, nor in large letters. */
export function useColumns(): boolean {
  const { fontScale, width } = useWindowDimensions();
  return width / fontScale >= 350;
}
