import { named } from './named';

/** The states of a debit card, and of its widget on the cards tab: loading, failed. */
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

/** The states of a credit card, and of its widget on the cards tab. */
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

/** The tiers of the credit card, from the lowest to the highest. */
export const EnumCreditCardSegment = named('STANDARD', 'GOLD', 'PLATINUM', 'BLACK');
export type EnumCreditCardSegment = keyof typeof EnumCreditCardSegment;

export const EnumCreditCardPaymentType = named('MANUAL', 'AUTOMATIC_DEBIT');
export type EnumCreditCardPaymentType = keyof typeof EnumCreditCardPaymentType;

/** Whether the payment method is being changed: anything but "OK" means yes. */
export const EnumCreditCardPaymentStatus = named('OK', 'IN_PROGESS');
export type EnumCreditCardPaymentStatus = keyof typeof EnumCreditCardPaymentStatus;

export const EnumCreditCardPaymentDebitSize = named('MINIMUM', 'FULL');
export type EnumCreditCardPaymentDebitSize = keyof typeof EnumCreditCardPaymentDebitSize;

export const ActiveCardTypes = named('CREDIT_CARD', 'DEBIT_CARD');
export type ActiveCardTypes = keyof typeof ActiveCardTypes;

/** The routes that preview the cards' promotions, as analytics events name them. */
export const TRACKING_EVENTS_SCREEN = {
  ACCOUNT_SCREEN: 'Account',
  CREDIT_CARD_MAIN_SCREEN: 'CreditCardMainScreen',
  DEBIT_CARD_SCREEN: 'DebitCardScreen',
  VIRTUAL_DEBIT_CARD_SCREEN: 'VirtualDebitCardScreen',
} as const;

/** The kinds of offer: a first card, or an upgrade to a higher tier. */
export const EnumCreditCardAvailable = named('NEW_REQUEST', 'UPGRADE');
export type EnumCreditCardAvailable = keyof typeof EnumCreditCardAvailable;

/** The currencies in which the statement has a debt. */
export const EnumCreditCardPaymentTypes = named('PESOS_USD', 'PESOS', 'USD');
export type EnumCreditCardPaymentTypes = keyof typeof EnumCreditCardPaymentTypes;

/** The ways to pay a statement: all of it in pesos or each currency apart, and how much. */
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

/** Which of the payments in pesos and dollars failed. */
export const EnumCreditCardTypeErrorToPay = named(
  'ERROR_PAY_ARS_USD',
  'ERROR_PAY_ARS_NO_USD',
  'ERROR_PAY_USD_NO_ARS',
  'ERROR_PAY_ARS',
  'ERROR_PAY_USD',
);
export type EnumCreditCardTypeErrorToPay = keyof typeof EnumCreditCardTypeErrorToPay;
