import { drawCode } from '../camera/drawCode.ts';
import { seeing } from '../camera/film.ts';
import { test } from '../fixtures.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, press, write } from './steps.ts';

test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:prueba:1')]));

everyCallFails('a shop that decides after three minutes', {
  steps: [
    press('ConfirmPaymentScreen.buttonContinue'),
    button('Continuar'),
    write('EnterSecurityCodeCardScreen.input', '123'),
    write('EnterAmountToPayScreen.inputAmount', '203'),
    press('HomeMainButtons.buttonModo'),
  ],
  end: (page) => page.getByText('Tu pago está en proceso'),
  longestLoaderMs: 80_000,
  held: async (ask) => (await ask('modo/payment/tickets')).tickets,
  needs: {
    'GET modo/user': 'opens the wallet',
    'POST modo/qr': 'reads the code',
    'POST modo/create/payment': 'is the order',
    'POST modo/payment/detail': 'tells whether the shop has taken the payment',
  },
});
