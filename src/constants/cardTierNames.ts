import type { EnumCreditCardSegment } from './EnumCards';

/** What customers call the tiers. */
export const cardTierNames: Record<EnumCreditCardSegment, string> = {
  STANDARD: 'Green',
  GOLD: 'Gold',
  PLATINUM: 'Platinum',
  BLACK: 'Zafir',
};
