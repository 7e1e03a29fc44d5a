import { test } from '../fixtures.ts';
import { logIn } from '../logIn.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, click, form, secondFactor } from './steps.ts';

test.use({ app: 'dist-gallery' }); // no screen of the app leads to the older payments

everyCallFails('bill of the older catalogue', {
  async begin(page) {
    await page.goto('/?section=hiddenFeatures');
    await logIn(page);
    await page.getByRole('button', { name: 'Pagar servicio' }).click();
  },
  steps: [
    ...secondFactor,
    button('Confirmar'),
    ...form('DiferentAmountScreen.inputAmount', '2500,50', 'DiferentAmountScreen.buttonContinue'),
    ...form('AddServiceScreen.inputNumber', '5016', 'AddServiceScreen.buttonContinue'),
    button('Tarjeta Ceibo'),
    button('Tarjetas de Credito'),
    click((place) => place.getByTestId('PaymentsScreen').getByRole('button', { name: 'Pagar servicio' })),
  ],
  end: (page) => page.getByText(/Pagaste el monto de \$ 2500\.5 para Tarjeta Ceibo/),
  async held(ask) {
    const { results } = await ask('payment/history?page=1&pageSize=50');
    return results.filter(({ amount }: { amount: number }) => amount === 2500.5);
  },
  needs: {
    'GET catalogs/payment/sector': 'lists the kinds of companies',
    'GET catalogs/payment/sector/40/organizations': 'lists the companies',
    'GET catalogs/payment/organization/108': 'tells how the company is paid',
    'GET payment/service-debts': 'lists what is due',
    'POST payment/payments': 'is the order',
  },
});
