import type { Page } from '@playwright/test';

import { drawCode } from './camera/drawCode.ts';
import { seeing } from './camera/film.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { fillLogin } from './logIn.ts';
import { confirm, goOn, payWith, proveCard, scanShop } from './payShop.ts';
import { setOffline } from './setOffline.ts';

// The practice shop's code has no amount: the one that the customer types decides how the payment ends.
test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:prueba:1')]));

async function openReceipts(page: Page) {
  await page.getByRole('button', { name: 'Tu perfil' }).click();
  await inFront(page.getByRole('button', { name: 'Comprobantes' })).click();
  await page.getByRole('tab', { name: 'Pagos con QR' }).click();
}

test('after a loss of the network and after a refused card, the customer can pay in another way', async ({
  page,
  bank,
}) => {
  await scanShop(page);
  const amount = page.getByTestId('EnterAmountToPayScreen.inputAmount');
  await expect(amount).toBeVisible();
  await page.goBack();
  await setOffline(page, true);
  await page.getByRole('button', { name: 'Escanear QR' }).click();
  const again = page.getByTestId('ErrorModalModo').getByRole('button', { name: 'Reintentar' });
  await expect(again).toBeVisible();
  await setOffline(page, false);
  await again.click();
  await amount.fill('0,99');
  await expect(page.getByText('El mínimo para un pago debe ser mayor o igual a $ 1,00')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await amount.fill('105');
  await expectAccessible(page);
  await goOn(page);
  await goOn(page);
  await proveCard(page, '123');
  await confirm(page);
  await page.getByRole('button', { name: 'Intentar con otro medio de pago' }).click();
  await expect(inFront(page.getByText('$ 105,00'))).toBeVisible();
  await page.goBack(); // leads home, not to the refused payment
  await expect(inFront(page.getByText('845.320,75'))).toBeVisible();
  expect(await bank.requests('api/v1/modo/create/payment')).toHaveLength(1);
  await openReceipts(page);
  await page.getByText('Comercio de Prueba (rechazado)').click();
  await expect(page.getByText('No hay comprobante')).toBeVisible();
});

test('a payment under way can’t be left, and one with an unknown outcome isn’t called a failure', async ({
  page,
  bank,
}) => {
  await scanShop(page);
  await page.getByTestId('EnterAmountToPayScreen.inputAmount').fill('1500');
  await goOn(page);
  await payWith(page, /Caja de ahorro/);
  await goOn(page);
  const letGo = await holdBack(page, /create\/payment/);
  await bank.fault({ path: 'api/v1/modo/create/payment', status: 504, carriedOut: true });
  await bank.fault({ path: 'api/v1/modo/payment/tickets', times: 9, drop: true });
  await confirm(page);
  await page.goBack();
  await expect(page.getByTestId('ContainerParent.loader')).toBeVisible();
  await letGo();
  await expect(page.getByText('No sabemos si tu pago se hizo')).toBeVisible();
  await expect(page.getByText(/Tu pago no pudo ser realizado|no realizamos ningún cargo/)).toBeHidden();
  await page.getByRole('button', { name: 'Volver al inicio' }).click();
  await expect(inFront(page.getByText('Comercio de Prueba'))).toBeVisible(); // among the movements
  await expect(inFront(page.getByText('843.820,75'))).toBeVisible();
});

test('a payment that the bank is still processing shows as pending, and has its receipt later', async ({
  page,
}) => {
  await page.clock.install();
  await scanShop(page);
  await page.getByTestId('EnterAmountToPayScreen.inputAmount').fill('203'); // the bank decides after three minutes
  await goOn(page);
  await payWith(page, /Caja de ahorro/);
  await goOn(page);
  await confirm(page);
  await expect(async () => {
    await page.clock.fastForward(10_000);
    await expect(page.getByText('Tu pago está en proceso')).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(page.getByText(/Se cortó/)).toBeHidden();
  await page.getByRole('button', { name: 'Volver al inicio' }).click();
  await openReceipts(page);
  await page.getByText('Comercio de Prueba (en proceso)').click();
  await expect(page.getByText(/cuando el banco apruebe el pago/)).toBeVisible();
});

test('after a restart during a payment, the customer is asked before paying the same shop again', async ({
  page,
  bank,
}) => {
  const pay = async () => {
    await page.getByTestId('EnterAmountToPayScreen.inputAmount').fill('201'); // the bank approves after half a minute
    await goOn(page);
    await payWith(page, /Caja de ahorro/);
    await goOn(page);
    await confirm(page);
  };
  await scanShop(page);
  await pay();
  await expect.poll(() => bank.requests('api/v1/modo/create/payment')).toHaveLength(1);
  await scanShop(page);
  await pay();
  await expect(page.getByText(/Ya confirmaste una operación de este tipo/)).toBeVisible();
  await page.getByRole('button', { name: 'Cancelar' }).click();
  for (let back = 0; back < 2; back += 1) await page.goBack();
  await expect(inFront(page.getByText('845.119,75'))).toBeVisible({ timeout: 90_000 });
  expect(await bank.requests('api/v1/modo/create/payment')).toHaveLength(1);
});

test('a link to the scanner first shows the terms to customers who haven’t joined the wallet', async ({
  page,
}) => {
  await page.goto('/home-qr');
  await fillLogin(page, 'sindolares');
  await page.getByRole('checkbox', { name: /términos y condiciones/ }).click();
  await page.getByRole('button', { name: '¡Empezar a escanear!' }).click();
  await expect(page.getByTestId('EnterAmountToPayScreen.inputAmount')).toBeVisible();
});

test('customers who have joined the wallet get past its terms once a slow bank says so', async ({ page }) => {
  const answer = await holdBack(page, /\/whitelist\?/);
  await page.goto('/home-qr');
  await fillLogin(page);
  await expect(page.getByText('¡Te damos la bienvenida!')).toBeVisible();
  answer();
  await expect(page.getByTestId('EnterAmountToPayScreen.inputAmount')).toBeVisible();
});

test('a link opens the wallet’s scanner, and new customers first confirm a code from their phone, though the answer gets lost', async ({
  page,
  bank,
}) => {
  await page.goto('/home-qr');
  await fillLogin(page, 'amigo');
  const code = page.getByTestId('CodeVerificator.input');
  await code.fill('123456');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('El código ingresado es incorrecto, intenta una vez más')).toBeVisible();

  await setOffline(page, true);
  await code.fill(await bank.code('SMS', 'amigo'));
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByText('¡Ocurrió un error!').click();
  await expect(page.getByText('El código ingresado es incorrecto')).toBeHidden();
  await setOffline(page, false);
  await page.keyboard.press('Escape');
  await bank.fault({ path: 'api/v1/modo/user/validate', drop: true, carriedOut: true });
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByTestId('EnterAmountToPayScreen.inputAmount')).toBeVisible();
});

test('a customer joins the wallet, though the answer about the code gets lost and the next sign-in fails', async ({
  page,
  bank,
}) => {
  const accept = async () => {
    await page.getByRole('checkbox', { name: /términos y condiciones/ }).check();
    await page.getByRole('button', { name: '¡Empezar a escanear!' }).click();
  };
  await bank.fault({ path: 'api/v1/whitelist', status: 404, times: 9 }); // so that the terms come first
  await page.goto('/home-qr');
  await fillLogin(page, 'amigo');
  await accept();
  await page.getByTestId('CodeVerificator.input').fill(await bank.code('SMS', 'amigo'));
  await bank.fault({ path: 'api/v1/modo/user/validate', drop: true, carriedOut: true });
  await bank.fault({ path: 'api/v1/modo/user', status: 500 });
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await accept();
  await expect(page.getByTestId('EnterAmountToPayScreen.inputAmount')).toBeVisible();
});
