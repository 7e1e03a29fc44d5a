import { getText } from '@/i18n/getText';
import type { CreditCardPaymentInfo } from '@/services/CreditCardsService.types';

type Method = Partial<Pick<CreditCardPaymentInfo, 'paymentType' | 'automaticDebit'>> & {
  /** The debit of this statement is paused. */
  statusStopDebit?: boolean | undefined;
};

/** How the statement is paid, in words; nothing while the bank hasn't said. */
export function paymentMethodText({ paymentType, automaticDebit, statusStopDebit }: Method) {
  if (paymentType === 'MANUAL') return getText('paymentCreditCard.adManual');
  if (paymentType !== 'AUTOMATIC_DEBIT') return undefined;
  if (statusStopDebit) return getText('paymentCreditCard.adStopDebit');
  if (automaticDebit?.debitSize === 'FULL') return getText('paymentCreditCard.adFull');
  return automaticDebit?.debitSize === 'MINIMUM' ? getText('paymentCreditCard.adMinimun') : undefined;
}
