import { named } from './named';

/** Where the last closed statement stands. Another enumeration of this name tells whether a payment method changes. */
export const EnumCreditCardPaymentStatus = named(
  'LOADING',
  'NO_CLOSED_YET',
  'NO_CONSUMPTION_BEFORE_EXPIRATION',
  'NO_CONSUMPTION_AFTER_EXPIRATION',
  'PAID_AVAILABLE',
  'INSUFICIENT_PAID',
  'PAID_MINIMUN',
  'PAID_TOTAL',
  'PAYMENT_GREATER_THAN_TOTAL',
  'NO_PAID',
  'INSUFICIENT_PAID_EXPIRATED',
  'IN_DEBT',
  'PAID_AUTOMATIC',
);
export type EnumCreditCardPaymentStatus = keyof typeof EnumCreditCardPaymentStatus;

/** Until the statement's due date. One day counts to the middle band, a day that is past to the last. */
export const DaysToExpiration = named('MORE_THAN_THREE', 'BETWEEN_TWO_AND_THREE', 'LAST_DAY');
export type DaysToExpiration = keyof typeof DaysToExpiration;

/** The cards that benefits and promotions speak of. */
export const EnumCardTypesAvailables = named('NONE', 'GREEN', 'BLACK', 'GREEN_AND_BLACK', 'GOLD', 'PLATINUM');
export type EnumCardTypesAvailables = keyof typeof EnumCardTypesAvailables;
