import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

export type Segment = { name: string; color: string; type: EnumCreditCardSegment };

/** The tiers of the credit card, with the names and colours that the promotions use. */
export const segments: readonly [Segment, ...Segment[]] = [
  { name: getText('segments.STANDARD'), color: Colors.springGreen, type: 'STANDARD' },
  { name: getText('segments.GOLD'), color: Colors.fadedOrange, type: 'GOLD' },
  { name: getText('segments.PLATINUM'), color: Colors.warmGray, type: 'PLATINUM' },
  { name: getText('segments.ZAFIR'), color: Colors.mineShaft, type: 'BLACK' },
];
