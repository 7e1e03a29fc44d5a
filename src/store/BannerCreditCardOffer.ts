import type { EnumCreditCardAvailable } from '@/constants/EnumCards';

/** Kept while the bank offers the customer a credit card. */
export type BannerCreditCardOffer = {
  show: boolean;
  /** One of the offered cards is of the best tier. */
  hasBlackOffer: boolean;
  typeRequest: EnumCreditCardAvailable;
};
