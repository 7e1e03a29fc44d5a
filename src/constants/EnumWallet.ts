import { named } from './named';

/** The kinds of payment that a merchant's QR code accepts. */
export const SupportedPaymentTypes = named('CARD', 'ACCOUNT');
export type SupportedPaymentTypes = keyof typeof SupportedPaymentTypes;

export const CardTypes = named('CREDIT', 'DEBIT');
export type CardTypes = keyof typeof CardTypes;

/** What the customer pays with. */
export const PaymentMethodTypes = named('CREDIT', 'DEBIT', 'ACCOUNT');
export type PaymentMethodTypes = keyof typeof PaymentMethodTypes;

/** The states of a QR code. If it is open, the customer types the amount; if pending, the app asks again later. */
export const StatusQr = named('OPEN', 'CLOSED', 'UNSUPPORTED', 'TIMEOUT', 'PENDING');
export type StatusQr = keyof typeof StatusQr;

export const EnumStatusPayment = named(
  'PENDING',
  'REJECTED',
  'APPROVED',
  'IN_PROCESS',
  'ANNULED',
  'REFUNDED',
);
export type EnumStatusPayment = keyof typeof EnumStatusPayment;

/** The reasons for failures in the wallet: the bank's codes, and the app's own. */
export const EnumErrorCode = named(
  'GENERIC_ERROR',
  'GENERIC_ERROR_QR',
  'GENERIC_ERROR_PAYMENT',
  'GENERIC_ERROR_RECEIPT',
  'QR_PARSE_ERROR_EXPIRED',
  'QR_ALREADY_PROCESSED',
  'INVALID_OPERATION_TYPE_ERROR',
  'INVALID_QR',
  'INVALID_QR_ERROR',
  'TRANSACTION_ERROR',
  'INVALID_MERCHANT',
  'QR_PENDING',
  'QR_TIMEOUT',
  'QR_UNSUPPORTED',
  'WITHOUT_PAYMENT_METHOD',
  'FLOW_STATUS_DISABLED',
  'MINIMUM_AMOUNT_ERROR',
  'PAYMENT_DAILY_LIMIT_EXCEEDED',
  'USER_DAILY_LIMIT_EXCEEDED',
  'DISABLED_CARD',
  'EXPIRED_CARD',
  'NOT_CURRENT_CARD',
  'DENIED_RETAIN_CARD',
  'DENIED',
  'INSUFFICIENT_FUNDS',
  'SECURITY_CODE_ERROR',
);
export type EnumErrorCode = keyof typeof EnumErrorCode;
