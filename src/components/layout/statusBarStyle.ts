import { processColor } from 'react-native';

/** Returns the status bar's style for a background: light text on a dark one, dark text on a light one. */
export function statusBarStyle(ground: string): 'light-content' | 'dark-content' {
  const argb = Number(processColor(ground));
  const [red, green, blue] = [16, 8, 0].map((bits) => (argb >> bits) & 255) as [number, number, number];
  return 0.3 * red + 0.6 * green + 0.1 * blue > 200 ? 'dark-content' : 'light-content';
}
