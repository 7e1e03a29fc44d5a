import type { AddressRecord, AddressType, NewCardAddress } from '@/services/AddressService.types';
import type {
  BenefitSegment,
  CreditCardModel,
  RequestPaymentMethod,
} from '@/services/CreditCardsService.types';

/** One of the customer's addresses. `title` is the line that shows it in lists. */
export type KnownAddress = Omit<AddressRecord, 'addressType'> & { addressType: AddressType; title: string };

/** What the customer has entered so far in a request for a credit card. */
export type CreditCardRequestDraft = {
  /** The card that the bank offers. */
  card?: CreditCardModel;
  /** The card's benefits and cost. */
  cardTypes?: BenefitSegment;
  paymentMethod?: RequestPaymentMethod;
  address?: KnownAddress | NewCardAddress;
};
