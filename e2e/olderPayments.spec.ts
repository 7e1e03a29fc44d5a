import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

test.use({ app: 'dist-gallery' }); // no screen of the app leads to the older payments

test('a bill from the older catalogue of services is paid once, with the amount that was typed', async ({
  page,
  bank,
}) => {
  await page.goto('/?section=hiddenFeatures');
  await logIn(page);
  await page.getByRole('button', { name: 'Pagar servicio' }).click();
  await page.getByTestId('PaymentsScreen').getByRole('button', { name: 'Pagar servicio' }).click();
  await page.getByRole('button', { name: 'Tarjetas de Credito' }).click();
  await page.getByRole('button', { name: 'Tarjeta Ceibo' }).click();
  await page.getByTestId('AddServiceScreen.inputNumber').fill(' 5016'); // pasted with a blank
  await page.getByTestId('AddServiceScreen.buttonContinue').click();
  await page.getByTestId('DiferentAmountScreen.inputAmount').fill('2500,50');
  await page.getByTestId('DiferentAmountScreen.buttonContinue').click();
  await page.getByTestId('ConfirmScreen').getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code());
  await bank.fault({ method: 'POST', path: 'api/v1/payment/payments', drop: true, carriedOut: true });
  await page.getByTestId('SecondFactorModal.confirmButton').dblclick();
  await expect(page.getByText(/Pagaste el monto de \$ 2500\.5 para Tarjeta Ceibo/)).toBeVisible({
    timeout: 20_000,
  });
  expect(await bank.requests('api/v1/payment/payments')).toHaveLength(1);
});
