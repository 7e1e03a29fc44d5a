import { Colors } from '@/theme/Colors';

/** The ground of every note, the band over it, and the waves, which alternate from card to card. */
export const noteColors = {
  base: Colors.backgroundBlue,
  band: '#2A3461',
  waves: [Colors.darkGreen, Colors.brandBlue],
} as const;
