import type { Locator } from '@playwright/test';

import { drawCode } from './camera/drawCode.ts';
import { seeing } from './camera/film.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { confirm, goOn, payWith, proveCard, scanShop } from './payShop.ts';
import { setHidden } from './setHidden.ts';
import { swipe } from './swipe.ts';

test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:supermercado:1')]));

const PAYMENT = 'api/v1/modo/create/payment';

test('a credit card pays a shop in six installments, for the amount confirmed', async ({ page, bank }) => {
  await scanShop(page);
  await payWith(page, /Tarjeta de crédito/);
  await expect(page.getByTestId('MakePaymentScreen.buttonContinue')).toBeDisabled();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Elegir cuotas' }).click();
  await page.getByRole('radio', { name: '6 X $ 7.522,60' }).click();
  await goOn(page);
  await proveCard(page, '1234');
  await expect(inFront(page.getByText('ARS 45.135,60'))).toBeVisible();
  await confirm(page);
  await expect(page.getByText('¡Listo!')).toBeVisible();
  await expect(page.getByText('$45.135,60')).toBeVisible();
  await expectAccessible(page);
  expect(await bank.requests(PAYMENT)).toMatchObject([
    {
      status: 200,
      body: { installment: { quantity: 6, amount: 7522.6 }, payment_method: { cvv: '<hidden>' } },
    },
  ]);

  await page.getByRole('button', { name: 'Descargar' }).click();
  const receipt = page.getByText(/^modo_receipt_.*\.pdf$/);
  await expect(receipt).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(receipt).toBeHidden();
  await page.goBack(); // home, never to the payment
  await expect(inFront(page.getByText('845.320,75'))).toBeVisible();
});

test('a code that couldn’t be looked up for want of a connection isn’t called a bad one', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/modo/qr', drop: true });
  await scanShop(page);
  await expect(page.getByText('Algo salió mal')).toBeVisible();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await expect(inFront(page.getByText('Supermercado El Molino'))).toBeVisible();
});

test('a camera that is in use isn’t called forbidden, and scans once it is free', async ({ page }) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    mediaDevices.getUserMedia = async () => {
      Reflect.deleteProperty(mediaDevices, 'getUserMedia'); // free from now on
      throw new DOMException('In use', 'NotReadableError');
    };
  });
  await scanShop(page);
  await expect(page.getByText('No pudimos abrir la cámara')).toBeVisible();
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await expect(inFront(page.getByText('Supermercado El Molino'))).toBeVisible();
});

test('reading and Tab change nothing about how a shop is paid; arrow keys and swipes do', async ({
  page,
}) => {
  await scanShop(page);
  const methods = page.getByTestId('PaymentMethodCarousel');
  const [debit, credit, account] = [/débito/, /crédito/, /Caja de ahorro/].map((name) =>
    methods.getByRole('radio', { name }),
  ) as [Locator, Locator, Locator];
  await debit.focus();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('MakePaymentScreen.buttonContinue')).toBeFocused();
  await account.evaluate((card) => card.scrollIntoView()); // as a screen reader does
  await page.waitForTimeout(1000);
  await expect(debit).toBeChecked();
  await expect(debit).toBeInViewport({ ratio: 0.9 });

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('ArrowRight');
  await expect(credit).toBeFocused();
  await expect(credit).toBeChecked();
  await expect(credit).toBeInViewport({ ratio: 0.9 });
  // If the page stalls for half a second, the row takes the swipe for a screen reader's scrolling, and comes back.
  await expect(async () => {
    await swipe(page, credit, { x: -200 });
    await expect(account).toBeChecked({ timeout: 2000 });
  }).toPass();

  const drag = async () => {
    await account.hover({ force: true });
    await page.mouse.down();
    await page.mouse.move(350, 300, { steps: 5 });
    await page.mouse.up();
  };
  const offCentre = (method: Locator) =>
    method.evaluate((card) => {
      const { left, right } = card.getBoundingClientRect();
      return Math.round((left + right - innerWidth) / 2);
    });
  await drag();
  await expect(credit).toBeChecked();
  await expect.poll(() => offCentre(credit)).toBe(0);

  await account.press('Enter');
  await drag();
  await account.press('Enter'); // while the row still moves
  await page.setViewportSize({ width: 480, height: 844 }); // a foldable phone is opened
  await page.waitForTimeout(1000);
  await expect(account).toBeChecked();
  await expect.poll(() => offCentre(account)).toBe(0);
});

test('an amount that the code proposes can be paid as it is, even after a look at another app', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/modo/qr', fields: { status: 'OPEN' } }); // only the first answer
  await page.clock.install();
  await scanShop(page);
  await expect(page.getByTestId('EnterAmountToPayScreen.inputAmount')).toBeVisible();
  await setHidden(page, true);
  await page.clock.fastForward(6000);
  const isTold = page.waitForResponse(/account\/products/);
  await setHidden(page, false);
  await (await isTold).finished();
  await goOn(page);
  await expect(inFront(page.getByText('Supermercado El Molino'))).toBeVisible();
  await expect(inFront(page.getByText('$ 38.250,50'))).toBeVisible();
});

test('the account pays a shop with money that has just arrived, and lists the payment', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/account/products', times: 99, fields: { availableBalance: 10 } });
  await page.goto('/');
  await logIn(page);
  await bank.heal();
  await page.getByRole('button', { name: 'Escanear QR' }).click();
  await payWith(page, /Caja de ahorro/);
  await goOn(page);
  await confirm(page);
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await expect(inFront(page.getByText('807.070,25'))).toBeVisible(); // 845.320,75 less 38.250,50
  await expect(inFront(page.getByText('Supermercado El Molino')).first()).toBeVisible();
});

test('a payment with an unknown outcome is mentioned when its code is read again', async ({ page, bank }) => {
  await scanShop(page);
  await payWith(page, /Caja de ahorro/);
  await goOn(page);
  await bank.fault({ path: PAYMENT, drop: true, carriedOut: true });
  await bank.fault({ path: 'api/v1/modo/payment/tickets', times: 9, drop: true });
  await confirm(page);
  await expect(page.getByText('No sabemos si tu pago se hizo')).toBeVisible();
  await page.getByRole('button', { name: 'Volver al inicio' }).click();
  await page.getByTestId('HomeMainButtons.buttonModo').click();
  await expect(page.getByText(/Ya confirmaste una operación de este tipo/)).toBeVisible();
});

test('a wrong security code is corrected, and the debit card pays once', async ({ page, bank }) => {
  await scanShop(page);
  await goOn(page);
  await proveCard(page, '000');
  await confirm(page);
  await page.getByRole('button', { name: 'Ingresar código de seguridad' }).click();
  await proveCard(page, '123');
  await confirm(page);
  await expect(page.getByText('¡Listo!')).toBeVisible();
  expect((await bank.requests(PAYMENT)).map(({ status }) => status)).toEqual([200, 200]);
  await page.getByRole('button', { name: 'Otra operación' }).click();
  await expect(page.getByText('El QR que escaneaste ya fue usado')).toBeVisible(); // the camera still sees the same code
});
