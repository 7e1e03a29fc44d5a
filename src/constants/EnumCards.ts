import { named } from './named';

/** A debit card, and its widget among the cards while and after it loads. */
export const EnumCardStatus = named(
  'IN_PROGRESS',
  'AVAILABLE',
  'DISABLED',
  'APPROVED',
  'EMPTY_STATUS',
  'ERROR_FETCHING',
  'ACTIVE',
  'INACTIVE',
  'DENUNCIATE',
  'LOADING',
);
export type EnumCardStatus = keyof typeof EnumCardStatus;

export const EnumCardTypes = named('PHYSICAL', 'DIGITAL');
export type EnumCardTypes = keyof typeof EnumCardTypes;

/** A credit card, and its widget among the cards. */
export const EnumCreditCardStatus = named(
  'IN_PROGRESS',
  'AVAILABLE',
  'DISABLED',
  'APPROVED',
  'INACTIVE',
  'PENDING_ACTIVATION',
  'EMPTY_STATUS',
  'LOADING',
  'ERROR_FETCHING',
  'WAITING_LIST_OFFER',
  'IN_WAITING_LIST',
);
export type EnumCreditCardStatus = keyof typeof EnumCreditCardStatus;

export const EnumDebitCardLimitType = named('ATM_EXTRACTION', 'BUY');
export type EnumDebitCardLimitType = keyof typeof EnumDebitCardLimitType;

/** The tiers, from the plainest to the best. */
export const EnumCreditCardSegment = named('STANDARD', 'GOLD', 'PLATINUM', 'BLACK');
export type EnumCreditCardSegment = keyof typeof EnumCreditCardSegment;

export const EnumCreditCardPaymentType = named('MANUAL', 'AUTOMATIC_DEBIT');
export type EnumCreditCardPaymentType = keyof typeof EnumCreditCardPaymentType;

/** Whether a change of the payment method is under way. Anything but "OK" means that one is. */
export const EnumCreditCardPaymentStatus = named('OK', 'IN_PROGESS');
export type EnumCreditCardPaymentStatus = keyof typeof EnumCreditCardPaymentStatus;

export const EnumCreditCardPaymentDebitSize = named('MINIMUM', 'FULL');
export type EnumCreditCardPaymentDebitSize = keyof typeof EnumCreditCardPaymentDebitSize;

export const ActiveCardTypes = named('CREDIT_CARD', 'DEBIT_CARD');
export type ActiveCardTypes = keyof typeof ActiveCardTypes;

/** The routes that preview the cards' promotions: each tells its visits apart. */
export const TRACKING_EVENTS_SCREEN = {
  ACCOUNT_SCREEN: 'Account',
  CREDIT_CARD_MAIN_SCREEN: 'CreditCardMainScreen',
  DEBIT_CARD_SCREEN: 'DebitCardScreen',
  VIRTUAL_DEBIT_CARD_SCREEN: 'VirtualDebitCardScreen',
} as const;

/** What is offered: a first card, or one of a better tier. */
export const EnumCreditCardAvailable = named('NEW_REQUEST', 'UPGRADE');
export type EnumCreditCardAvailable = keyof typeof EnumCreditCardAvailable;

/** The currencies in which the statement is owed. */
export const EnumCreditCardPaymentTypes = named('PESOS_USD', 'PESOS', 'USD');
export type EnumCreditCardPaymentTypes = keyof typeof EnumCreditCardPaymentTypes;

/** The customer's choices on the way to a payment. */
export const EnumCreditCardMethodToPay = named(
  'ALL_IN_ARS',
  'FOR_CURRENCY',
  'TOTAL_PAY_ARS',
  'MINIMUM_PAY_ARS',
  'OTHER_PAY_ARS',
  'TOTAL_PAY_USD',
  'OTHER_PAY_USD',
);
export type EnumCreditCardMethodToPay = keyof typeof EnumCreditCardMethodToPay;

/** Which of the payments failed, and whether the other one went through. */
export const EnumCreditCardTypeErrorToPay = named(
  'ERROR_PAY_ARS_USD',
  'ERROR_PAY_ARS_NO_USD',
  'ERROR_PAY_USD_NO_ARS',
  'ERROR_PAY_ARS',
  'ERROR_PAY_USD',
);
export type EnumCreditCardTypeErrorToPay = keyof typeof EnumCreditCardTypeErrorToPay;
