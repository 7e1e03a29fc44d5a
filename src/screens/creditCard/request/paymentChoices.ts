import type { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { RequestPaymentMethod } from '@/services/CreditCardsService.types';

import { paymentMethods } from '../automaticDebit/paymentMethods';

type PaymentChoice = {
  title: string;
  subtitle: string;
  value: RequestPaymentMethod;
  event: keyof typeof Events.TARJETA_DE_CREDITO;
};

/** Returns the payment methods to choose from in a card request. The first one is selected by default. */
export const paymentChoices = (): PaymentChoice[] =>
  paymentMethods().map(({ title, value: { key, id }, event }) => {
    const isManual = key === 'MANUAL';
    return {
      title,
      subtitle: getText(
        isManual ? 'creditCardRequest.payManualLabelCardRequest' : 'creditCardRequest.debitLabelCardRequest',
      ),
      value: { key, label: title, ...(!isManual && { id }) },
      event,
    };
  });
