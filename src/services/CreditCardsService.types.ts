import type {
  ActiveCardTypes,
  EnumCreditCardAvailable,
  EnumCreditCardPaymentDebitSize,
  EnumCreditCardPaymentType,
  EnumCreditCardSegment,
  EnumCreditCardStatus,
} from '@/constants/EnumCards';

import type { SavingAccount } from './SavingAccountService.types';

/** An amount as the bank sends it, with the currency's code. */
export type BankAmount = { value: number; currency: string };

/** An amount with the currency's symbol, as the app shows it. */
export type CardAmount = { value: number; currency: string | undefined };

/** How the statement is paid. */
export type CreditCardPaymentInfo = {
  paymentType: EnumCreditCardPaymentType;
  automaticDebit: {
    debitSize?: EnumCreditCardPaymentDebitSize;
    debitAccount?: unknown;
    stopDebit?: boolean;
  };
  /** Whether the next debit is paused. The bank may say so here, in `automaticDebit`, or in both. */
  stopDebit?: boolean;
  /** Anything but "OK" means that a change is under way. */
  status: string;
};

type CardDates = {
  /** The card's number as the bank masks it. */
  mask?: string;
  /** When the running period closes. */
  finishDate?: string;
  dueDate?: string;
  /** When the last statement closed; `lastDueDate` is its due date. */
  lastFinishDate?: string;
  lastDueDate?: string;
  period?: string;
  expirationDate?: string;
};

/** A card as the bank lists it. */
export type BankCreditCard = {
  token: string;
  status: EnumCreditCardStatus;
  segment: EnumCreditCardSegment;
  hasStatements: boolean;
  paymentAllowed?: boolean;
  inDebt: boolean;
  limit: BankAmount;
  limits: { amount: { value: number } }[];
  detail?: CardDates & {
    totalToPay?: { value: number };
    totalPaid?: { value: number };
    totalToPayUsd?: { value: number };
    totalPaidUsd?: { value: number };
    availableAmount?: BankAmount;
    minimumToPay?: BankAmount;
    totalsToPay?: BankAmount[];
    consumptions?: BankAmount[];
  };
};

export type CreditCardDetail = CardDates & {
  availableAmount: Partial<CardAmount>;
  totalsToPay: { ars: CardAmount; usd: CardAmount };
  consumption: { ars: Partial<CardAmount>; usd: Partial<CardAmount> };
  minimumToPay: CardAmount;
  totalToPay: CardAmount;
  totalPaid: CardAmount;
  totalToPayUsd: CardAmount;
  totalPaidUsd: CardAmount;
};

/** The app's record of a credit card. */
export type CreditCardModel = Pick<
  BankCreditCard,
  'token' | 'status' | 'segment' | 'hasStatements' | 'inDebt' | 'limit' | 'limits'
> & {
  name: string;
  isActive: boolean;
  /** The tier's rank, from 0 to 3. */
  segmentValue: number | undefined;
  paymentAllowed: boolean;
  /** Whether the card was activated on this device, while the bank doesn't say so yet. */
  cachedActivatedCard: boolean;
  /** Whether the card was requested on this device, while the bank still offers it. */
  cachedRequestCard?: boolean;
  detail: CreditCardDetail;
  /**
   * Empty when the card has no payment method; `undefined` when that couldn't be loaded. Names no method while a change
   * is under way.
   */
  paymentInfo: Partial<CreditCardPaymentInfo> | undefined;
};

/** A credit or debit card in use. */
export type ActiveCard = {
  cardType: ActiveCardTypes;
  segment?: EnumCreditCardSegment | EnumCreditCardSegment[];
  /** The full card number, not masked. */
  cardNumber: string;
  expirationDate: string;
};

export type CreditCardOffer = {
  limit: BankAmount;
  creditCardsAvailable: {
    typeCreditCardAvailable: EnumCreditCardAvailable;
    segment: EnumCreditCardSegment;
  }[];
};

export type BankCardMovement = {
  amount: BankAmount;
  date: string;
  ticket: string;
  pending?: boolean;
  establishment: string;
};

export type CardMovement = {
  amount: number;
  symbol: string | undefined;
  date: string;
  ticket: string;
  description: string;
  pending: boolean;
};

export type CardStatement = {
  month: string;
  amount: number;
  /** The closing date, which identifies the statement's PDF. */
  finishDate: string;
};

/** A past payment to a credit card. */
export type PaymentReceiptEntry = {
  cobNumber: string | number;
  amount: number;
  /** Default: pesos. */
  currency?: string;
  date: string;
};

export type PayConstancyRequest = {
  cobNumber: PaymentReceiptEntry['cobNumber'];
  brand: 'AMEX';
  /** The masked number. */
  cardNumber: string | undefined;
};

export type CardBenefit = {
  category: string;
  title: string;
  subTitle?: string;
  image?: string;
  active: boolean;
};

/** What a tier offers and costs a month. */
export type BenefitSegment = { type: EnumCreditCardSegment; price?: BankAmount; benefits: CardBenefit[] };

export type CreditCardPromotion = {
  id: string | number;
  name: string;
  title: string;
  description?: string;
  /** Weekdays, separated by commas: "1" is Monday, "7" is Sunday. */
  days?: string;
  banner?: string;
  logo?: string;
  titleBanner: string;
  descriptionBanner?: string;
  legend?: string;
  legalText?: string;
  cftnaText?: string;
  /** The URL of the list of shops that take part. */
  adheredPlaces?: string;
  /** The tier whose promotions include this one. */
  type?: EnumCreditCardSegment;
};

export type PromotionSegment = { type: EnumCreditCardSegment; promotions: CreditCardPromotion[] };

/** A step of the card's way to the customer. */
export type CreditCardTrackingStep = {
  status: 'OK' | 'FAIL' | 'ABSENT';
  title: string;
  dateText: string;
  subtitle?: { type: 'TEXT' | 'LINK'; text: string; link?: string }[];
  subSteps?: CreditCardTrackingStep[];
  linkedSteps?: CreditCardTrackingStep[];
};

export type CardPrivateData = { holderName: string; cardNumber: string; expirationDate: string };

type Place = { id?: string | number; description: string };

export type CardDeliveryAddress = {
  street: string;
  gateNumber: string;
  floor: string;
  apartment: string;
  zipCode: string;
  location: Place;
  province: Place;
};

/** Where a requested card is sent. The type identifies one of the customer's stored addresses. */
export type RequestAddress = { addressType: { type: string } };

export type TermsAddress = Pick<
  CardDeliveryAddress,
  'street' | 'gateNumber' | 'zipCode' | 'location' | 'province'
>;

/** How a statement is to be paid. `id` says how much is debited automatically; manual payment has none. */
export type RequestPaymentMethod = { key: EnumCreditCardPaymentType; id?: string; label?: string };

export type CardPayment = { card: Pick<CreditCardModel, 'token'>; account: SavingAccount; amount: number };

export type CardUpgrade = {
  brand: 'AMEX';
  segment: EnumCreditCardSegment;
  deliveryAddressType: string;
  limit: number;
  coreAccountNumber: string;
};
