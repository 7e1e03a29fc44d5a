import { drawCode } from '../camera/drawCode.ts';
import { seeing } from '../camera/film.ts';
import { test } from '../fixtures.ts';
import { everyCallFails } from './everyCallFails.ts';
import { form, press } from './steps.ts';

test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:supermercado:1')]));

everyCallFails('wallet', {
  steps: [
    press('ConfirmPaymentScreen.buttonContinue'),
    ...form('EnterSecurityCodeCardScreen.input', '123', 'EnterSecurityCodeCardScreen.buttonContinue'),
    press('MakePaymentScreen.buttonContinue'),
    {
      // The camera needs a moment, and nothing has to be pressed meanwhile.
      at: (place) => place.getByText('Enfocá el Código dentro del cuadrado'),
      act: (found) => found.waitFor({ state: 'hidden' }),
    },
    press('HomeMainButtons.buttonModo'),
  ],
  end: (page) => page.getByText('¡Listo!'),
  held: async (ask) => (await ask('modo/payment/tickets')).tickets,
  needs: {
    'GET modo/user': 'opens the wallet',
    'POST modo/qr': 'reads the code',
    'POST modo/create/payment': 'is the order',
    'POST modo/payment/detail': 'tells whether the shop has taken the payment',
  },
});
