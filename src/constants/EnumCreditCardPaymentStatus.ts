import { named } from './named';

/** The states of the last closed statement. Not the enumeration of the same name in `EnumCards`. */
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

/** How close the due date is. One day left belongs to the middle value, an overdue statement to the last. */
export const DaysToExpiration = named('MORE_THAN_THREE', 'BETWEEN_TWO_AND_THREE', 'LAST_DAY');
export type DaysToExpiration = keyof typeof DaysToExpiration;

/** The combinations of cards for which there are benefits and promotions. */
export const EnumCardTypesAvailables = named('NONE', 'GREEN', 'BLACK', 'GREEN_AND_BLACK', 'GOLD', 'PLATINUM');
export type EnumCardTypesAvailables = keyof typeof EnumCardTypesAvailables;
