import type { EnumCreditCardAvailable } from '@/constants/EnumCards';

/** The bank's offer of a credit card. */
export type BannerCreditCardOffer = {
  show: boolean;
  /** Whether the highest tier is among the offered cards. */
  hasBlackOffer: boolean;
  typeRequest: EnumCreditCardAvailable;
};
