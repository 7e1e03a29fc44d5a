import { processColor } from 'react-native';

/** Light letters for the phone's status bar on a dark ground, dark ones on a light ground. */
export function statusBarStyle(ground: string): 'light-content' | 'dark-content' {
  const argb = Number(processColor(ground));
  const [red, green, blue] = [16, 8, 0].map((bits) => (argb >> bits) & 255) as [number, number, number];
  return 0.3 * red + 0.6 * green + 0.1 * blue > 200 ? 'dark-content' : 'light-content';
}
