import type { CardSegment } from '@/constants/CardSegment';
import type { CardLook } from '@/theme/drawings/cardFace';

const looks: Readonly<Record<string, CardLook>> = {
  STANDARD: 'green',
  GOLD: 'gold',
  PLATINUM: 'platinum',
  BLACK: 'black',
} satisfies Record<CardSegment, CardLook>;

/** The face of a tier's card. A tier that nobody knows has none. */
export const getBackground = (segment: string | undefined): CardLook | undefined =>
  segment ? looks[segment] : 'plain';
