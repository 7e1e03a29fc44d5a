import { getText } from '@/i18n/getText';
import type { CreditCardPaymentInfo } from '@/services/CreditCardsService.types';

type Method = Partial<Pick<CreditCardPaymentInfo, 'paymentType' | 'automaticDebit'>> & {
  /** Whether the automatic debit is paused for this statement. */
  statusStopDebit?: boolean | undefined;
};

/** Returns how the statement is paid, as a text, or `undefined` while that is unknown. */
export function paymentMethodText({ paymentType, automaticDebit, statusStopDebit }: Method) {
  if (paymentType === 'MANUAL') return getText('paymentCreditCard.adManual');
  if (paymentType !== 'AUTOMATIC_DEBIT') return undefined;
  if (statusStopDebit) return getText('paymentCreditCard.adStopDebit');
  if (automaticDebit?.debitSize === 'FULL') return getText('paymentCreditCard.adFull');
  return automaticDebit?.debitSize === 'MINIMUM' ? getText('paymentCreditCard.adMinimun') : undefined;
}
