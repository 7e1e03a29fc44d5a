import type { EnumCreditCardTypeErrorToPay } from '@/constants/EnumCards';

import type { CardPaymentParams } from '../CreditCardStackParams';

export type Debit = { currency: 'ARS' | 'USD'; amount: number };

/** Returns the debits that make up a payment, in the order in which they are sent. */
export function debitsOf(payment: CardPaymentParams, minimum: number): Debit[] {
  const { methodToPay, amountPesos, amountDollars, amount = 0 } = payment;
  const pesos = { currency: 'ARS', amount: amountPesos.value } as const;
  const dollars = { currency: 'USD', amount: amountDollars.value } as const;
  switch (methodToPay) {
    case 'FOR_CURRENCY':
      // The bank would refuse a debit of 0, and the customer would read that a payment failed.
      return [dollars, pesos].filter((debit) => debit.amount > 0);
    case 'TOTAL_PAY_ARS':
      return [pesos];
    case 'MINIMUM_PAY_ARS':
      return [{ ...pesos, amount: minimum }];
    case 'TOTAL_PAY_USD':
      return [dollars];
    case 'OTHER_PAY_USD':
      return [{ ...dollars, amount }];
    default:
      return [{ ...pesos, amount }];
  }
}

/** Returns the error for the done screen, depending on the currencies that failed; `undefined` when none did. */
export function errorOf(
  debits: readonly Debit[],
  failed: readonly Debit['currency'][],
): EnumCreditCardTypeErrorToPay | undefined {
  const [first] = failed;
  if (!first) return undefined;
  if (debits.length === 1) return `ERROR_PAY_${first}`;
  if (failed.length === 2) return 'ERROR_PAY_ARS_USD';
  return first === 'ARS' ? 'ERROR_PAY_ARS_NO_USD' : 'ERROR_PAY_USD_NO_ARS';
}
