import { drawCode } from '../camera/drawCode.ts';
import { seeing } from '../camera/film.ts';
import { test } from '../fixtures.ts';
import { logIn } from '../logIn.ts';
import { everyCallFails } from './everyCallFails.ts';
import type { Step } from './Journey.ts';
import { button, press, SOON, secondFactor } from './steps.ts';

test.use({ app: 'dist-gallery' }); // no screen of the app leads to this kind of payment
test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:cafe:1')]));

/** Creates a step that presses nothing, and waits until something has disappeared. */
const hidden = (at: Step['at']): Step => ({ at, act: (found) => found.waitFor({ state: 'hidden' }) });

everyCallFails('payByCode', {
  async begin(page) {
    await page.goto('/?section=hiddenFeatures');
    await logIn(page);
  },
  steps: [
    press('CustomErrorScreen.confirmButton'),
    hidden((place) => place.getByText('Procesando')),
    ...secondFactor,
    button('Activar ahora'),
    press('QRConfirmScreen.buttonConfirm'),
    hidden((place) => place.getByText('Escaneá el código QR')),
    {
      at: (place) => place.getByTestId('HomeMainButtons.buttonModo'),
      async act(found) {
        await found.click({ ...SOON, trial: true }); // the home may lie under another page
        await found.page().getByRole('button', { name: 'Pagar con QR' }).click(SOON);
      },
    },
  ],
  end: (page) => page.getByText(/\$ 4800 a Café Los Tilos (con éxito|está en proceso)!/),
  async held(ask) {
    const [{ countableBalance }] = await ask('account/products');
    return Array(Math.round((845_320.75 - countableBalance) / 4800)).fill('payment');
  },
  needs: {
    'GET debin/qr/payment-order': 'reads the code',
    'GET account/products': 'tells which account pays',
    'POST secure-phone': 'makes the phone secure, without which nobody may pay so',
    'POST debin/qr/payment': 'is the order',
    'GET debin/qr/*': 'tells how the payment ended',
  },
});
