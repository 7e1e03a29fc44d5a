import { isArsCurrencyCode } from '@/constants/currencies';
import type { ActiveCard } from '@/services/CreditCardsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useStore } from '@/store/useStore';

import { CardPromosList } from './CardPromosList';
import { CardPromosSkeleton } from './CardPromosSkeleton';
import { usePromosHighlights } from './usePromosHighlights';

/** Some promotions of the customer's cards. Shown only for an account in pesos. */
export function CardPromosSection({ account }: { account: Pick<SavingAccount, 'currency'> }) {
  const cardsActive = useStore(({ app }) => app.cardsActive);
  if (!isArsCurrencyCode(account.currency)) return null;
  return cardsActive ? <OwnPromotions cardsActive={cardsActive} /> : <CardPromosSkeleton isAtRest />;
}

function OwnPromotions({ cardsActive }: { cardsActive: readonly ActiveCard[] }) {
  const creditCardsOfferAvailable = useStore(({ app }) => app.creditCardsOfferAvailable);
  const { promosHighlightsNoFilter, promosHighlightFilteredForSegment, loading } = usePromosHighlights({
    cardsActive,
    creditCardsOfferAvailable,
  });
  if (!promosHighlightsNoFilter) return <CardPromosSkeleton isAtRest={!loading} />;
  return (
    <CardPromosList
      cardActive={cardsActive}
      promosHighlightFilteredForSegment={promosHighlightFilteredForSegment}
    />
  );
}
