import type { CardSegment } from '@/constants/CardSegment';
import type { CardLook } from '@/theme/drawings/cardFace';

/** Backgrounds on which white text is readable, by tier. */
export const darkLooks: Readonly<Record<string, CardLook>> = {
  STANDARD: 'green',
  GOLD: 'deepGold',
  PLATINUM: 'deepPlatinum',
  BLACK: 'black',
} satisfies Record<CardSegment, CardLook>;
