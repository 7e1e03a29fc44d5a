import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openCard } from './openCard.ts';
import { confirmTrade, openCrypto, trade } from './openCrypto.ts';
import { repeatTransfer } from './repeatTransfer.ts';
import { setOffline } from './setOffline.ts';

const press = (page: Page, name: string) => inFront(page.getByRole('button', { name, exact: true })).click();
/** Waits until the app has given up looking for the order. From then on, the bank's list loads again. */
async function isUnsure(page: Page, bank: PracticeBank) {
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 40_000 });
  await bank.heal();
}
const isAsked = (page: Page, text: RegExp) =>
  expect(page.getByRole('alert').filter({ hasText: '¿Querés hacer otra?' })).toContainText(text);

/** Loses the answer to the next order, and lets the list fail in which the app would look for that order. */
const lose = (bank: PracticeBank, path: string, list: string, isCarriedOut = true) =>
  bank.fault({
    method: 'POST',
    path,
    drop: true,
    carriedOut: isCarriedOut,
    next: { method: 'GET', path: list, times: 99, status: 503 },
  });

const timesTaken = async (bank: PracticeBank, path: string) => (await bank.requests(path, 'POST')).length;

async function logOut(page: Page) {
  await inFront(page.getByRole('button', { name: 'Tu perfil' })).click();
  await press(page, 'Cerrar sesión');
  await press(page, 'Sí');
}

for (const [what, happens] of [
  ['logs out', logOut],
  ['starts the app again', (page: Page) => page.goto('/')],
] as const) {
  test(`whoever ${what} after a lost answer is asked before a second transfer`, async ({ page, bank }) => {
    await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
    await page.goto('/');
    await logIn(page);
    await lose(bank, 'api/v1/transfer', 'api/v1/transfer');
    await repeatTransfer(page);
    await confirmByCode(page, bank);
    await isUnsure(page, bank);
    await page.keyboard.press('Escape');
    const goBack = () => inFront(page.getByTestId('Header.back')).click();
    await goBack();
    await expect(page.getByTestId('TransferScreen')).toContainText('843.820,75'); // 845.320,75 less 1.500
    await goBack();
    // Whoever checks whether the transfer was sent sees it at once.
    await expect(page.getByRole('button', { name: /1\.500,00/ })).toBeInViewport({ ratio: 1 });
    await goBack();

    await happens(page);
    await logIn(page);
    await repeatTransfer(page);
    await isAsked(page, /Ya confirmaste una operación de este tipo/);
    await press(page, 'Cancelar');
    await press(page, 'Confirmar');
    await press(page, 'Hacer otra');
    await expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible();
    expect(await timesTaken(bank, 'api/v1/transfer')).toBe(2);
  });
}

test('a transfer that the bank carries out half a minute late is sent only once, and asks for no second code', async ({
  page,
  bank,
}) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page);
  await bank.fault({ method: 'POST', path: 'api/v1/transfer', drop: true, carriedOutAfterMs: 30_000 });
  await repeatTransfer(page);
  await confirmByCode(page, bank);
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await press(page, 'Confirmar');
  await isAsked(page, /todavía no sabemos si se hizo/);
  await press(page, 'Cancelar');
  await expect(async () => {
    await press(page, 'Confirmar');
    const told = page.getByText(/¡Se realizó tu transferencia!|todavía no sabemos si se hizo/);
    await expect(told).toBeVisible();
    if (await page.getByRole('button', { name: 'Cancelar' }).isVisible()) await press(page, 'Cancelar');
    await expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible({ timeout: 3000 });
  }).toPass();
  expect(await timesTaken(bank, 'api/v1/transfer')).toBe(1);
});

test('after a lost answer about one loan installment, the next one can be paid', async ({ page, bank }) => {
  const payDue = async () => {
    await press(page, 'Préstamos');
    await page.getByTestId('LoanMainScreen.buttonAdvancePayment').click();
    await page.getByTestId('AdvancePaymentModal.buttonPay').click();
    await page.getByTestId('LoanPaymentScreen.buttonPayPartial').click();
    await press(page, 'Confirmar');
  };
  await page.goto('/');
  await logIn(page, 'prestamo');
  await payDue();
  await lose(bank, 'api/v1/loan/pay', 'api/v1/account/*/movements');
  await confirmByCode(page, bank, 'prestamo');
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await inFront(page.getByTestId('Header.back')).click();
  await expect(page.getByTestId('LoanPaymentScreen')).toContainText('cuota 5'); // the fourth is paid
  for (let back = 0; back < 2; back += 1) await inFront(page.getByTestId('Header.back')).click();

  await payDue();
  await isAsked(page, /el banco la recibió/);
  await press(page, 'Hacer otra');
  await expect(page.getByText(/^Pagaste/)).toBeVisible();
  expect(await timesTaken(bank, 'api/v1/loan/pay')).toBe(2);
});

test('a loan payment whose answer got lost is found, though one of another amount never arrived', async ({
  page,
  bank,
}) => {
  const pay = 'api/v1/loan/pay';
  await page.goto('/');
  await logIn(page, 'prestamo');
  await press(page, 'Préstamos');
  await page.getByTestId('LoanMainScreen.buttonAdvancePayment').click();
  await page.getByTestId('AdvancePaymentModal.buttonPay').click();
  await page.getByTestId('LoanPaymentScreen.buttonPayPartial').click();
  await press(page, 'Confirmar');
  await lose(bank, pay, 'api/v1/account/*/movements', false);
  await confirmByCode(page, bank, 'prestamo');
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await inFront(page.getByTestId('Header.back')).click();

  await page.getByTestId('LoanPaymentScreen.buttonOtherAmount').click();
  await page.getByTestId('OtherAmountScreen.amount').fill('1000');
  await page.getByTestId('OtherAmountScreen.buttonContinue').click();
  await bank.fault({ method: 'POST', path: pay, drop: true, carriedOut: true });
  await press(page, 'Confirmar');
  await isAsked(page, /todavía no sabemos si se hizo/);
  await press(page, 'Hacer otra');
  await expect(page.getByText('Pagaste $1.000,00')).toBeVisible({ timeout: 30_000 });
});

test('a card payment whose answer got lost is not denied because another one can’t be sent', async ({
  page,
  bank,
}) => {
  await openCard(page, 'porvencer');
  await page.getByTestId('PaymentStatusBox.button').click();
  await page.getByRole('button', { name: /Pago total/ }).click();
  await lose(bank, 'api/v1/credit-cards/*/payments', 'api/v1/credit-cards/payments/history');
  await press(page, 'Confirmar');
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await setOffline(page, true);
  await press(page, 'Confirmar');
  await isAsked(page, /todavía no sabemos si se hizo/);
  await press(page, 'Hacer otra');
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible();
});

test('after a lost answer about coins, the customer is asked before buying more, even at another price', async ({
  page,
  bank,
}) => {
  const confirmed = 'api/v1/crypto/confirm-purchase-order/*';
  await openCrypto(page);
  await page.getByTestId('CryptoMainScreen.buttonLTC').click();
  await lose(bank, confirmed, 'api/v1/crypto/movements');
  await trade(page, 'Comprar', '20000');
  await confirmTrade(page);
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await page.getByTestId('Header.back').last().click();
  // The bank credits another amount than it has estimated.
  await bank.fault({ path: 'api/v1/crypto/movements', times: 99, fields: { destinationAmount: 0.1 } });
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await confirmTrade(page);
  await isAsked(page, /el banco la recibió/);
  await press(page, 'Cancelar');
  await expect(page.getByRole('alert')).toBeHidden();
  expect((await bank.requests()).filter(({ path }) => path.includes('confirm-purchase'))).toHaveLength(1);
});

test('after a lost answer about coins, a second try says that the price has expired, and leads to the current one', async ({
  page,
  bank,
}) => {
  await openCrypto(page);
  await page.getByTestId('CryptoMainScreen.buttonLTC').click();
  await lose(bank, 'api/v1/crypto/confirm-purchase-order/*', 'api/v1/crypto/movements', false);
  await trade(page, 'Comprar', '20000');
  await confirmTrade(page);
  await isUnsure(page, bank);
  await page.keyboard.press('Escape');
  await bank.clock(new Date(Date.now() + 31_000));
  await press(page, 'Confirmar');
  await press(page, 'Hacer otra');
  await expect(page.getByText('Tiempo excedido')).toBeVisible();
  await press(page, 'Aceptar');
  await expect(page.getByText('Aprendé sobre Cripto')).toBeVisible();
});
