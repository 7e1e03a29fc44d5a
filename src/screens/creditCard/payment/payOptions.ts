import type { EnumCreditCardMethodToPay, EnumCreditCardPaymentTypes } from '@/constants/EnumCards';
import type { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { CardAmount } from '@/services/CreditCardsService.types';
import Formatter from '@/utils/Formatter';

import { type AmountsToPay, covers } from './amountsToPay';

type Choice =
  /** Chooses a part of the debt. The next page asks how to pay it. */
  | { paymentType: EnumCreditCardPaymentTypes; methodToPay?: undefined }
  | { paymentType?: undefined; methodToPay: EnumCreditCardMethodToPay };

export type PayOption = Choice & {
  title: string;
  subtitle: string;
  /** Whether the subtitle is an explanation instead of an amount. */
  isExplained?: boolean;
  isRecommended?: boolean;
  disabled?: boolean;
  event: keyof typeof Events.TARJETA_DE_CREDITO;
};

type Wallet = {
  amounts: AmountsToPay;
  /** `undefined` when the customer has no account in that currency. */
  balances: { pesos: number | undefined; dollars: number | undefined };
};

const written = ({ value, currency }: CardAmount) => Formatter.currency(value, currency);

const another = (methodToPay: 'OTHER_PAY_ARS' | 'OTHER_PAY_USD'): PayOption => ({
  title: getText('payments.anotherAmount'),
  subtitle: getText('paymentCreditCard.youDefineIt'),
  event: methodToPay === 'OTHER_PAY_ARS' ? 'TC_PAGO_OTRO_ARS' : 'TC_PAGO_OTRO_USD',
  methodToPay,
});

const inPesos = ({ amounts: { pesos, minimum }, balances }: Wallet): [PayOption, ...PayOption[]] => [
  {
    title: getText('creditCardPaymentModal.fullPayment'),
    subtitle: written(pesos),
    disabled: !covers(balances.pesos, pesos.value),
    event: 'TC_PAGO_TOTAL_ARS',
    methodToPay: 'TOTAL_PAY_ARS',
  },
  {
    title: getText('creditCardPaymentModal.minimumPayment'),
    subtitle: written(minimum),
    disabled: !covers(balances.pesos, minimum.value),
    event: 'TC_PAGO_MINIMO_ARS',
    methodToPay: 'MINIMUM_PAY_ARS',
  },
  another('OTHER_PAY_ARS'),
];

const inDollars = ({ amounts: { dollars }, balances }: Wallet): PayOption[] => [
  {
    title: getText('creditCardPaymentModal.fullPayment'),
    subtitle: written(dollars),
    disabled: !covers(balances.dollars, dollars.value),
    event: 'TC_PAGO_TOTAL_USD',
    methodToPay: 'TOTAL_PAY_USD',
  },
  another('OTHER_PAY_USD'),
];

const inBoth = ({ amounts: { dollars }, balances }: Wallet): PayOption[] => [
  {
    title: getText('paymentCreditCard.allInPesosTitle'),
    subtitle: getText('paymentCreditCard.allInPesosDescription'),
    isExplained: true,
    isRecommended: true,
    event: 'PAGO_TC_UNIFICADO_ARS',
    methodToPay: 'ALL_IN_ARS',
  },
  {
    title: getText('paymentCreditCard.byCurrencyTitle'),
    subtitle: getText('paymentCreditCard.byCurrencyDescription'),
    isExplained: true,
    disabled: !covers(balances.dollars, dollars.value),
    event: 'PAGO_TC_UNIFICADO_DOBLE',
    methodToPay: 'FOR_CURRENCY',
  },
];

/** Returns the options of the first page. Customers who also owe dollars first choose which part of the debt to pay. */
export function firstOptions(wallet: Wallet): PayOption[] {
  const { pesos, dollars } = wallet.amounts;
  if (dollars.value === 0) {
    const [whole, ...others] = inPesos(wallet);
    return [{ ...whole, isRecommended: true }, ...others];
  }
  return [
    {
      title: getText('paymentCreditCard.unifiedConsumption'),
      subtitle: getText('paymentCreditCard.choseHowToPay'),
      isRecommended: true,
      event: 'INTENCION_PAGO_TC_UNIFICADO',
      paymentType: 'PESOS_USD',
    },
    {
      title: getText('paymentCreditCard.consumptionInPesos'),
      subtitle: written(pesos),
      event: 'PAGO_TC_SOLO_ARS',
      paymentType: 'PESOS',
    },
    {
      title: getText('paymentCreditCard.consumptionInDollars'),
      subtitle: written(dollars),
      event: 'PAGO_TC_SOLO_USD',
      paymentType: 'USD',
    },
  ];
}

/** Returns the ways to pay one part of the debt. Pesos in advance have no fixed amount, so the customer types it. */
export function optionsFor(
  paymentType: EnumCreditCardPaymentTypes,
  wallet: Wallet,
  isAdvance: boolean,
): PayOption[] {
  if (paymentType === 'PESOS_USD') return inBoth(wallet);
  if (paymentType !== 'PESOS') return inDollars(wallet);
  return isAdvance ? [another('OTHER_PAY_ARS')] : inPesos(wallet);
}
