import { WRONG_CODE } from '@/constants/serverCodes';
import { getText, type TextKey } from '@/i18n/getText';

const errors = {
  [WRONG_CODE]: 'tokenError',
  INVALID_AMOUNT: 'payments.paymentsError.invalidAmount',
  SUSPICIOUS_DEBT: 'payments.paymentsError.suspiciousDebt',
  CLIENT_ID_NOT_FOUND: 'payments.paymentsError.clientIdNotFound',
  DEBT_NOT_FOUND: 'payments.paymentsError.debtNotFound',
  INSUFFICIENT_FOUND: 'payments.paymentsError.insufficientFound',
  EXCEED_LIMIT: 'payments.paymentsError.exceedLimit',
  SERVICE_PAYMENT_DUPLICATED_PAYMENT: 'payments.paymentsError.duplicatedPayment',
  INVOICE_ALREADY_PAID: 'payments.paymentsError.invoiceAlreadyPaid',
} as const satisfies Record<string, TextKey>;

/** Returns the message for a refused payment; `undefined` for an error code without one. */
export const getDebtsErrors = (code: string | number): string | undefined =>
  Object.hasOwn(errors, code) ? getText(errors[code as keyof typeof errors]) : undefined;
