import type { CardSegment } from '@/constants/CardSegment';
import type { CardLook } from '@/theme/drawings/cardFace';

const looks: Readonly<Record<string, CardLook>> = {
  STANDARD: 'green',
  GOLD: 'gold',
  PLATINUM: 'platinum',
  BLACK: 'black',
} satisfies Record<CardSegment, CardLook>;

/** Returns the background of a tier's card, or `undefined` for an unknown tier. */
export const getBackground = (segment: string | undefined): CardLook | undefined =>
  segment ? looks[segment] : 'plain';
