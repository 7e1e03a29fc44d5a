import type { Page } from '@playwright/test';

import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { confirmOrder, openInvestments } from './openInvestments.ts';
import { wordsOf } from './wordsOf.ts';

async function openExchange(page: Page, username?: string) {
  await openInvestments(page, username);
  await page.getByTestId('officialDollar').click();
  await page.getByTestId('InvestmentsIntroModal.buttonContinue').click();
}

const exchanges = (bank: PracticeBank) => bank.requests('api/v1/exchanges', 'POST');

test('an exchange changes both balances to the cent, at the price that the confirmation shows', async ({
  page,
  bank,
}) => {
  await openExchange(page);
  await page.getByTestId('ExchangeForm.destinationInput').fill('100');
  await expect(page.getByTestId('ExchangeForm.originInput')).toHaveValue('190450');
  await bank.turn('officialRisen');
  await page.getByTestId('ExchangeForm.buttonContinue').click();

  // The price has risen: the same pesos buy fewer dollars, on the confirmation and afterwards.
  await expect(page.getByText('u$s99,32')).toBeVisible();
  await expect(page.getByText(/^\$ 1\.475,00 \+ Impuesto 30%/).last()).toBeVisible();
  await confirmOrder(page, bank);
  await expect(page.getByText('Tu compra se realizó con éxito')).toBeVisible();
  await expect(page.getByText('99,32')).toBeVisible();
  expect(await exchanges(bank)).toMatchObject([{ status: 200, body: { amount: 146_500, rate: 1475 } }]);

  const download = page.waitForEvent('download');
  const receipt = page.getByRole('button', { name: /Comprobante/ });
  const answer = await holdBack(page, /ticket/);
  await receipt.click();
  await expect(receipt).toBeDisabled(); // until the bank has sent it
  answer();
  await page
    .getByRole('button', { name: /Descargar/ })
    .first()
    .click();
  expect(await wordsOf(await download)).toEqual(
    expect.arrayContaining(['$ 190.450,00', '$ 146.500,00', '$ 43.950,00', 'u$s 99,32', '$ 1.475,00']),
  );
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await expect(page.getByText('654.870,75')).toBeVisible(); // 845.320,75 less 146.500,00 and 30 % of it
  await expect(page.getByText('1.349,72')).toBeAttached();
});

test('Tab passes the amounts of an exchange without erasing them, and a digit replaces them', async ({
  page,
}) => {
  await openExchange(page);
  const pesos = page.getByTestId('ExchangeForm.originInput');
  const dollars = page.getByTestId('ExchangeForm.destinationInput');
  await expect(pesos).toBeFocused();
  await page.keyboard.type('190450');
  await page.keyboard.press('Tab');
  await expect(dollars).toBeFocused();
  await expect(dollars).toHaveValue('100');
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('ExchangeForm.buttonContinue')).toBeFocused();
  await expect(pesos).toHaveValue('190450');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.type('5');
  await expect(dollars).toHaveValue('5');
  await expect(pesos).toHaveValue('9522.5');
  await pesos.evaluate((field) => field.focus()); // as a screen reader does
  await page.keyboard.type('1');
  await expect(pesos).toHaveValue('1');
});

test('an exchange above the monthly limit is refused and can be corrected', async ({ page, bank }) => {
  await openExchange(page);
  const dollars = page.getByTestId('ExchangeForm.destinationInput');
  await dollars.fill('200,01');
  await dollars.press('Enter');
  await confirmOrder(page, bank);
  await expect(page.getByText('Alcanzaste el límite de compra máximo permitido.')).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(dollars).toBeFocused();
  await expect(dollars).toHaveValue('200.01');
  await page.getByTestId('ExchangeForm.originInput').click(); // entering either field clears both
  await expect(dollars).toHaveValue('');
  expect(await exchanges(bank)).toMatchObject([{ status: 422 }]);
});

test('after an exchange refused for its old price, the form shows the new price and what the same pesos buy', async ({
  page,
  bank,
}) => {
  await openExchange(page);
  await page.getByTestId('ExchangeForm.destinationInput').fill('100');
  await page.getByTestId('ExchangeForm.buttonContinue').click();
  await expect(page.getByRole('button', { name: 'Confirmar', exact: true })).toBeVisible(); // shows the old price
  await bank.turn('officialRisen');
  await confirmOrder(page, bank);
  const failure = page.getByText('¡Ocurrió un error!');
  await expect(failure).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(inFront(page.getByText(/^\$ 1\.475,00 \+ Impuesto 30%/))).toBeVisible();
  await expect(page.getByTestId('ExchangeForm.destinationInput')).toHaveValue('99.32');
  expect(await exchanges(bank)).toMatchObject([{ status: 422 }]);
});

test('customers without a dollar account read that they can’t exchange, and are led back', async ({
  page,
  bank,
}) => {
  await openExchange(page, 'sindolares');
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(inFront(page.getByTestId('officialDollar'))).toBeVisible();
  expect(await exchanges(bank)).toEqual([]);
});

test('a late answer that exchanges are switched off doesn’t close the page that Back has led to', async ({
  page,
  bank,
}) => {
  await openExchange(page);
  await page.getByTestId('ExchangeForm.destinationInput').fill('10');
  await bank.flow('coin_transactions', false);
  const letGo = await holdBack(page, /flows-status/);
  await page.getByTestId('ExchangeForm.buttonContinue').click();
  await page.getByTestId('Header.back').last().click();
  await expect(inFront(page.getByTestId('officialDollar'))).toBeVisible();
  const answered = page.waitForResponse(/flows-status/);
  letGo();
  await answered;
  // If the late answer closed this page, too, the press would open nothing.
  await inFront(page.getByTestId('InvestorProfileCard')).click();
  await expect(page.getByText('perfil explorador')).toBeVisible();
});
