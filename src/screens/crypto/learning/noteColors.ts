import { Colors } from '@/theme/Colors';

/** The colors of the notes' background. Those of the waves alternate from card to card. */
export const noteColors = {
  base: Colors.backgroundBlue,
  band: '#2A3461',
  waves: [Colors.darkGreen, Colors.brandBlue],
} as const;
