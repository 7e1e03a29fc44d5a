import type { EnumCardStatus, EnumCardTypes, EnumDebitCardLimitType } from '@/constants/EnumCards';

/** What may be spent or taken out in a day, in units of the currency. */
export type DebitCardLimit = { type: EnumDebitCardLimitType; currency: string; amount: number };

/** A debit card as the bank lists it. */
export type DebitCard = {
  /** Names the card in every call about it. */
  token: string;
  type: EnumCardTypes;
  status: EnumCardStatus;
  number: string;
  /** The holder's name, as printed on the card. */
  name: string;
  limits: DebitCardLimit[];
};

/** What is printed on a card. Only a virtual one has its security code here, once the bank has made it. */
export type DebitCardDetail = {
  name: string;
  number: string;
  cvv2?: string;
  expirationDate?: string;
};
