import type { EnumCreditCardSegment } from '@/constants/EnumCards';

import { useStore } from './useStore';

/** Returns the customer's card of a tier, or the one that they are offered. A cancelled card gives way to both. */
export const useCardOfTier = (tier: EnumCreditCardSegment) =>
  useStore(({ app }) => {
    const cards = app.creditCards?.filter(({ segment }) => segment === tier) ?? [];
    return cards.find(({ status }) => status !== 'INACTIVE') ?? cards[0];
  });
