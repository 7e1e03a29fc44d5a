import type { CardSegment } from '@/constants/CardSegment';
import type { PictureName } from '@/theme/drawings/DrawingName';

const logos: Readonly<Record<string, PictureName>> = {
  STANDARD: 'logo_lumonet',
  GOLD: 'logo_gold',
  PLATINUM: 'logo_platinum',
  BLACK: 'logo_black',
} satisfies Record<CardSegment, PictureName>;

/** Returns the bank's logo for a tier's card. */
export const getLumonetLogo = (segment: string | undefined): PictureName =>
  logos[segment ?? ''] ?? 'logo_lumonet';
