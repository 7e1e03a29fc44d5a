import { useWindowDimensions } from 'react-native';

/** With letters this much larger than usual, what stands side by side stands one above the other. */
export const useLargeLetters = () => useWindowDimensions().fontScale >= 1.5;
