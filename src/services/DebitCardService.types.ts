import type { EnumCardStatus, EnumCardTypes, EnumDebitCardLimitType } from '@/constants/EnumCards';

/** What may be spent or taken out in a day, in units of the currency. */
export type DebitCardLimit = { type: EnumDebitCardLimitType; currency: string; amount: number };

/** A debit card as the bank lists it. */
export type DebitCard = {
  /** Identifies the card in every call about it. */
  token: string;
  type: EnumCardTypes;
  status: EnumCardStatus;
  number: string;
  /** The holder's name, as printed on the card. */
  name: string;
  limits: DebitCardLimit[];
};

/** The data printed on a card. `cvv2` only comes for virtual cards, once the bank has created the code. */
export type DebitCardDetail = {
  name: string;
  number: string;
  cvv2?: string;
  expirationDate?: string;
};
