import type { EnumCreditCardSegment } from './EnumCards';

/** The names of the credit card's tiers, as customers know them. */
export const cardTierNames: Record<EnumCreditCardSegment, string> = {
  STANDARD: 'Green',
  GOLD: 'Gold',
  PLATINUM: 'Platinum',
  BLACK: 'Zafir',
};
