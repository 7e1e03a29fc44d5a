import { getText } from '@/i18n/getText';
import Formatter from '@/utils/Formatter';

import type { CardPaymentDoneParams } from '../CreditCardStackParams';

type ResultTexts = {
  title: string;
  subtitle?: string;
  /** The text below the result, followed by `detail`. */
  intro: string;
  detail: string;
  /** For a payment in two currencies of which only one went through. */
  halves?: { paid: string; amount: string; failed: string };
};

/** The result of a payment, in words. */
export function resultTexts({ error, data = {} }: CardPaymentDoneParams): ResultTexts {
  const subtitle = getText('paymentCreditCard.errorPaymentTryAgainLater');
  const card = getText('creditCardRequest.creditCard');
  const [pesos, dollars] = [
    getText('paymentCreditCard.paymentToPesos'),
    getText('paymentCreditCard.paymentToDollars'),
  ];
  switch (error) {
    case undefined:
      return {
        title: getText('doneScreen.title'),
        intro: getText('paymentCreditCard.payUcard'),
        detail: card,
      };
    case 'ERROR_PAY_ARS_NO_USD':
      return {
        title: getText('paymentCreditCard.dontPaymentPesos'),
        subtitle,
        intro: getText('paymentCreditCard.infoYourPay'),
        detail: getText('paymentCreditCard.paidInDollars'),
        halves: {
          paid: dollars,
          amount: Formatter.currency(data.amountDollars?.value, data.amountDollars?.currency),
          failed: pesos,
        },
      };
    case 'ERROR_PAY_USD_NO_ARS':
      return {
        title: getText('paymentCreditCard.dontPaymentDollars'),
        subtitle,
        intro: getText('paymentCreditCard.infoYourPay'),
        detail: getText('paymentCreditCard.paidInPesos'),
        halves: { paid: pesos, amount: Formatter.currency(data.amountPesos?.value), failed: dollars },
      };
    default:
      return {
        title: getText('paymentCreditCard.dontPayment'),
        subtitle,
        intro: getText('paymentCreditCard.cantPay'),
        detail: card,
      };
  }
}
