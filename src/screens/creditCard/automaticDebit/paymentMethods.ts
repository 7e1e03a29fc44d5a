import type { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { CreditCardPaymentInfo, RequestPaymentMethod } from '@/services/CreditCardsService.types';

type MethodId = 'FULL' | 'MINIMUM' | 'MANUAL';

export type PaymentMethod = {
  title: string;
  subtitle: string;
  value: RequestPaymentMethod & { id: MethodId };
  event: keyof typeof Events.TARJETA_DE_CREDITO;
};

/** The ways to have a statement paid. */
export const paymentMethods = (): PaymentMethod[] => [
  {
    title: getText('creditCardRequest.payTotal'),
    subtitle: getText('creditCardRequest.debitLabel'),
    value: { key: 'AUTOMATIC_DEBIT', id: 'FULL' },
    event: 'TC_CAMBIAR_METODO_TOTAL',
  },
  {
    title: getText('creditCardRequest.payMin'),
    subtitle: getText('creditCardRequest.debitLabel'),
    value: { key: 'AUTOMATIC_DEBIT', id: 'MINIMUM' },
    event: 'TC_CAMBIAR_METODO_MINIMO',
  },
  {
    title: getText('creditCardRequest.payManual'),
    subtitle: getText('creditCardRequest.payManualLabel'),
    value: { key: 'MANUAL', id: 'MANUAL' },
    event: 'TC_CAMBIAR_METODO_MANUAL',
  },
];

/** Returns the payment method that is set at the bank. */
export function methodOf({ paymentType, automaticDebit }: CreditCardPaymentInfo): PaymentMethod | undefined {
  const id = paymentType === 'AUTOMATIC_DEBIT' ? automaticDebit?.debitSize : paymentType;
  return paymentMethods().find(({ value }) => value.id === id);
}
