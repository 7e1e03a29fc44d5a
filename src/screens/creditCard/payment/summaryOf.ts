import type { EnumCreditCardMethodToPay } from '@/constants/EnumCards';
import { getText, type TextKey } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';

import type { CardPaymentParams } from '../CreditCardStackParams';

const methods: Record<EnumCreditCardMethodToPay, { name: TextKey; account: TextKey }> = {
  ALL_IN_ARS: { name: 'creditCardRequest.allInPesos', account: 'paymentCreditCard.inPesos' },
  FOR_CURRENCY: { name: 'creditCardRequest.forCurrency', account: 'paymentCreditCard.inPesosAndDollars' },
  TOTAL_PAY_ARS: { name: 'creditCardRequest.payTotal', account: 'paymentCreditCard.inPesos' },
  MINIMUM_PAY_ARS: { name: 'creditCardRequest.payMin', account: 'paymentCreditCard.inPesos' },
  OTHER_PAY_ARS: { name: 'creditCardRequest.otherAmount', account: 'paymentCreditCard.inPesos' },
  TOTAL_PAY_USD: { name: 'creditCardRequest.payTotal', account: 'paymentCreditCard.inDollars' },
  OTHER_PAY_USD: { name: 'creditCardRequest.otherAmount', account: 'paymentCreditCard.inDollars' },
};

export const methodToPayText = (method: EnumCreditCardMethodToPay | undefined) =>
  getText(methods[method ?? 'OTHER_PAY_ARS'].name);

export const debitAccountText = (method: EnumCreditCardMethodToPay | undefined) =>
  getText(methods[method ?? 'OTHER_PAY_ARS'].account);

/** Returns the text about the kind of debt that is paid, in two parts: the second is in bold. */
export function debtText({ paymentType, advancePayment }: CardPaymentParams): [string, string] {
  if (paymentType === 'PESOS_USD')
    return [getText('paymentCreditCard.consumption'), getText('paymentCreditCard.unifique')];
  return [
    getText(advancePayment ? 'paymentCreditCard.advanceIn' : 'paymentCreditCard.consumptionIn'),
    getText(paymentType === 'PESOS' ? 'paymentCreditCard.pesos' : 'paymentCreditCard.dollars'),
  ];
}

type AmountRow = { title: string; note?: string; amount: string; isTotal?: boolean };

/** The amounts of a payment, line by line. */
export function amountRows(payment: CardPaymentParams, minimum: number): AmountRow[] {
  const { paymentType, methodToPay, amountPesos, amountDollars, amount = 0 } = payment;
  const inDollars = (value: number) => Formatter.currency(value, amountDollars.currency);
  const pesos = { title: getText('creditCardDetails.arsTotal') };
  const dollars = { title: getText('creditCardDetails.usdTotal') };

  if (paymentType === 'USD')
    return [
      { ...dollars, amount: inDollars(methodToPay === 'TOTAL_PAY_USD' ? amountDollars.value : amount) },
    ];
  if (paymentType === 'PESOS') {
    const value =
      (methodToPay === 'TOTAL_PAY_ARS' && amountPesos.value) ||
      (methodToPay === 'MINIMUM_PAY_ARS' && minimum) ||
      amount;
    return [{ ...pesos, amount: Formatter.currency(value) }];
  }
  if (methodToPay === 'FOR_CURRENCY')
    return [
      { ...pesos, amount: Formatter.currency(amountPesos.value) },
      { ...dollars, amount: inDollars(amountDollars.value) },
    ];
  const surplus = amount - amountPesos.value;
  return [
    { title: getText('paymentCreditCard.debtArs'), amount: Formatter.currency(amountPesos.value) },
    ...(surplus > 0
      ? [
          {
            title: getText('paymentCreditCard.exceed'),
            note: getText('paymentCreditCard.exceedForDollars'),
            amount: Formatter.currency(surplus),
          },
        ]
      : []),
    { title: getText('paymentCreditCard.gonnaPay'), amount: Formatter.currency(amount), isTotal: true },
  ];
}

/** Returns the note about the dollars of the statement, if the payment needs one. */
export function noteOf({ paymentType, methodToPay, amount, amountPesos }: CardPaymentParams) {
  if (paymentType === 'USD') return getText('paymentCreditCard.consumptionTaxDollars2');
  if (paymentType === 'PESOS' || amount === amountPesos.value) return undefined;
  if (amount !== undefined && amount < amountPesos.value)
    return getText('paymentCreditCard.disclaimerPaymentWithUsdAmountMin');
  return getText(
    methodToPay === 'FOR_CURRENCY'
      ? 'paymentCreditCard.disclaimerPaymentWithUsdForCurrency'
      : 'paymentCreditCard.disclaimerPaymentWithUsd',
  );
}
