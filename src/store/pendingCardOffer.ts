import type { TypeStore } from './TypeStore';

/** Selects the bank's offer of a credit card, unless the customer has already requested it. */
export const pendingCardOffer = ({ app }: TypeStore) => {
  const { bannerCreditCardOffer: offer, newRequestCreditCard } = app;
  return offer?.show && !offer.isRequested && !newRequestCreditCard ? offer : undefined;
};
