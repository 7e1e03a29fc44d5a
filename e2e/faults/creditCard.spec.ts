import { customerSeeds } from '../../sandbox/customers.ts';
import { customerOf } from '../../sandbox/frame/Customer.ts';
import { dayOf } from '../../sandbox/frame/calendar.ts';
import type { PracticeBank } from '../fixtures.ts';
import { logIn } from '../logIn.ts';
import { openCard } from '../openCard.ts';
import { everyCallFails } from './everyCallFails.ts';
import type { Ask } from './Journey.ts';
import { askAgain, button, click, form, press, tick, write } from './steps.ts';

const client = customerSeeds.find(({ username }) => username === 'cliente');

/** Returns the pending change of the card's payment method, if there is one. */
async function changesHeld(ask: Ask) {
  if (!client) throw new Error('The client is gone');
  const { cuil, documentNumber } = customerOf(client);
  const [card] = await ask(`credit-cards?cuil=${cuil}&core-account-number=${documentNumber.slice(-7)}`);
  const payment = await ask(`credit-cards/${card.token}/payments`);
  return payment.status === 'OK' ? [] : [payment];
}

/** Reads the card's last digits in the bank's e-mails, since there is no real card. */
const lastDigits = async (bank: PracticeBank) =>
  /terminada en (\d{4})/.exec((await bank.outbox('dolarbloqueado')).map(({ text }) => text).join())?.[1] ??
  '';

/** Goes back from a failed payment's page to the card. A successful payment's page is the end of the journey. */
const leaveFailure = click((place) =>
  place
    .getByTestId('PaymentCreditCardDoneScreen')
    .filter({ hasText: 'No se realizó' })
    .getByTestId('PaymentCreditCardDoneScreen.buttonFinish'),
);

everyCallFails('card payment', {
  begin: (page) => openCard(page, 'cliente'),
  steps: [
    leaveFailure,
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
  needs: {
    'POST credit-cards/*/payments': 'is the order',
  },
});

everyCallFails('pause of the automatic debit', {
  begin: (page) => openCard(page, 'debito'),
  steps: [press('StopDebitModal.buttonPause'), button('Pausar pago'), button(/Pago automático$/)],
  end: (page) => page.getByText('Pausaste el pago automático'),
  needs: {
    'GET credit-cards': 'tells that there is a debit to pause',
    'PUT credit-cards/*/payments/automatic-debit': 'is the order',
  },
});

everyCallFails('change of the payment method', {
  begin: (page) => openCard(page, 'cliente'),
  steps: [
    press('CreditCardPaymentMethod.buttonChange'),
    click((place) => place.getByRole('radio', { name: /^Pago mínimo/, checked: false })),
    press('CreditCardMenu.buttonAction.changePaymentMethod'),
    press('CreditCardMenu.buttonOptions'),
  ],
  end: (page) => page.getByText('¡Listo!'),
  held: changesHeld,
  needs: {
    'PUT credit-cards/*/payments': 'is the order',
  },
});

everyCallFails('request of a card', {
  async begin(page) {
    await page.goto('/');
    await logIn(page, 'oferta');
  },
  steps: [
    press('CreditCardRequestStep3.buttonConfirm'),
    tick('Acepto los términos y condiciones'),
    press('CreditCardRequestStep2.buttonContinue'),
    press('CreditCardRequestStep1.buttonContinue'),
    press('BenefitsRequestFooter.button'),
    button(/pedila|pedirla/i),
  ],
  end: (page) => page.getByText('¡Se realizó el pedido de tu tarjeta!'),
  needs: {
    'GET credit-cards': 'tells which card is offered',
    'GET addresses': 'lists where the card can be sent',
    'GET catalogs/address-types': 'names these addresses',
    'GET credit-cards/benefits/AMEX': 'tells what the card costs',
    'POST credit-cards': 'is the order',
  },
});

everyCallFails('activation of a card', {
  begin: (page) => openCard(page, 'dolarbloqueado'),
  steps: [
    press('ActivateCreditCardScreen.buttonActivate'),
    write('SecondFactorModal.input', lastDigits),
    button('Activar'),
  ],
  end: (page) => page.getByText('¡Activaste tu tarjeta!'),
  needs: {
    'PUT credit-cards/credit-card-active': 'is the order',
  },
});

everyCallFails('proof of a card payment', {
  begin: (page) => openCard(page, 'cliente'),
  steps: [
    askAgain,
    press('PayConstancyItem'),
    button('Tus pagos'),
    button(/^Noviembre|^Diciembre|^Enero/),
    button('Resúmenes y pagos'),
  ],
  end: (page) => page.getByText(/^Constancia_De_Pago/),
  needs: {
    'GET credit-cards/*/last-statements': 'lists the months',
    'GET credit-cards/payments/history': 'lists the payments',
    'POST template/credit-card-ticket': 'writes the proof',
  },
});
