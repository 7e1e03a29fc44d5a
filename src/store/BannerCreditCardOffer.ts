import type { EnumCreditCardAvailable } from '@/constants/EnumCards';

/** The bank's offer of a credit card. */
export type BannerCreditCardOffer = {
  show: boolean;
  /** Whether the highest tier is among the offered cards. */
  hasBlackOffer: boolean;
  typeRequest: EnumCreditCardAvailable;
  /** Whether the customer has requested the card on this device, and the bank still offers it. */
  isRequested: boolean;
};
