import { dayOf } from '../../sandbox/frame/calendar.ts';
import { openCard } from '../openCard.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press } from './steps.ts';

everyCallFails('card payment', {
  begin: (page) => openCard(page, 'cliente'),
  steps: [
    press('PaymentCreditCardDoneScreen.buttonFinish'),
    press('PaymentCreditCardPayScreen.buttonConfirm'),
    ...form(
      'PaymentCreditCardAmountToPayScreen.inputAmount',
      '1234,50',
      'PaymentCreditCardAmountToPayScreen.buttonContinue',
    ),
    button(/^Otro monto/),
    button(/^Consumo en pesos/),
    button('Pagar'),
  ],
  end: (page) => page.getByText('¡Listo!'),
  held: async (ask) =>
    (await ask(`credit-cards/payments/history?month=${dayOf(new Date())}`)).filter(
      ({ amount }: { amount: number }) => amount === 1234.5,
    ),
});

everyCallFails('pause of the automatic debit', {
  begin: (page) => openCard(page, 'debito'),
  steps: [press('StopDebitModal.buttonPause'), button('Pausar pago'), button(/Pago automático$/)],
  end: (page) => page.getByText('Pausaste el pago automático'),
});

everyCallFails('proof of a card payment', {
  begin: (page) => openCard(page, 'cliente'),
  steps: [
    press('PayConstancyItem'),
    button('Tus pagos'),
    button(/^Noviembre|^Diciembre|^Enero/),
    button('Resúmenes y pagos'),
  ],
  end: (page) => page.getByText(/^Constancia_De_Pago/),
});
