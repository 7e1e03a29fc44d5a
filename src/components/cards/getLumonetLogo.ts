import type { CardSegment } from '@/constants/CardSegment';

const logos: Readonly<Record<string, string>> = {
  STANDARD: 'logo_lumonet',
  GOLD: 'logo_gold',
  PLATINUM: 'logo_platinum',
  BLACK: 'logo_black',
} satisfies Record<CardSegment, string>;

/** The picture of our name for a tier's card. */
export const getLumonetLogo = (segment: string | undefined): string => logos[segment ?? ''] ?? 'logo_lumonet';
