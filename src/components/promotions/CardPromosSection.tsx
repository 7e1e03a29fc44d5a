import { isArsCurrencyCode } from '@/constants/currencies';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useStore } from '@/store/useStore';

import { CardPromosList } from './CardPromosList';
import { CardPromosSkeleton } from './CardPromosSkeleton';
import { usePromosHighlights } from './usePromosHighlights';

/** Some promotions of the customer's cards, on what belongs to their pesos. */
export const CardPromosSection = ({ account }: { account: Pick<SavingAccount, 'currency'> }) =>
  isArsCurrencyCode(account.currency) ? <OwnPromotions /> : null;

function OwnPromotions() {
  const cardsActive = useStore(({ app }) => app.cardsActive);
  const creditCardsOfferAvailable = useStore(({ app }) => app.creditCardsOfferAvailable);
  const { promosHighlightsNoFilter, promosHighlightFilteredForSegment } = usePromosHighlights({
    cardsActive,
    creditCardsOfferAvailable,
  });
  if (!promosHighlightsNoFilter) return <CardPromosSkeleton />;
  return (
    <CardPromosList
      cardActive={cardsActive}
      promosHighlightFilteredForSegment={promosHighlightFilteredForSegment}
    />
  );
}
