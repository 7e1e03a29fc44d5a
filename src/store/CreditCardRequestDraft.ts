import type { AddressRecord, AddressType, NewCardAddress } from '@/services/AddressService.types';
import type {
  BenefitSegment,
  CreditCardModel,
  RequestPaymentMethod,
} from '@/services/CreditCardsService.types';

/** One of the customer's addresses, with the name of its type and a line to show it by. */
export type KnownAddress = Omit<AddressRecord, 'addressType'> & { addressType: AddressType; title: string };

/** What a customer has said so far of the card they ask for. */
export type CreditCardRequestDraft = {
  /** As the bank offers it. */
  card?: CreditCardModel;
  /** What it gives and costs. */
  cardTypes?: BenefitSegment;
  paymentMethod?: RequestPaymentMethod;
  address?: KnownAddress | NewCardAddress;
};
