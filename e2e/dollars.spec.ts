import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { buyDollars, confirmOrder, openDollars, openInvestments } from './openInvestments.ts';

const MARKET = 'api/v1/investments/dolar-mep';

/** The rate on the confirmation, as a number. */
async function shownRate(page: Page) {
  const text = await page.getByText(/^ARS [\d.]+ = USD 1$/).textContent();
  return Number(text?.split(' ')[1]);
}

const soldOrBought = async (bank: PracticeBank, what: 'buy' | 'sell') =>
  (await bank.requests(`${MARKET}/${what}-dollars`)).map(({ status, body }) => ({ status, body }));

test('dollars are bought at the price shown, wait, are credited when ready and can be sold', async ({
  page,
  bank,
}) => {
  test.slow();
  await openDollars(page);
  const rates: number[] = [];
  for (const term of ['immediate', 'twentyFour'] as const) {
    await buyDollars(page, term, '100');
    rates.push(await shownRate(page));
    await confirmOrder(page, term === 'immediate' ? bank : undefined);
    await expect(page.getByText('Tu compra está siendo procesada')).toBeVisible();
    await page.getByRole('button', { name: 'Otra operación' }).click();
    await page.getByTestId('ParkingCard').first().waitFor();
  }
  expect(rates[1]).toBeLessThan(rates[0] ?? 0);
  expect(await soldOrBought(bank, 'buy')).toMatchObject([
    { status: 200, body: { rate: rates[1], termType: 'TWENTY_FOUR_HOURS' } },
    { status: 200, body: { rate: rates[0], termType: 'SPOT' } },
  ]);

  // A week later both are ready.
  await bank.clock(new Date(Date.now() + 7 * 86_400_000));
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Inversiones', exact: true }).first().click();
  await page.getByTestId('blueDollar').click();
  await expect(page.getByTestId('SellAvailableCard')).toHaveCount(2);
  await expectAccessible(page);
  await page.getByTestId('SellAvailableCard').first().click();
  await page.getByTestId('AccreditModal.buttonConfirm').click();
  await expect(page.getByText('Acreditaste')).toBeVisible();
  await page.getByTestId('DollarMepDoneFooter.buttonFinish').click();
  await expect(page.getByTestId('SellAvailableCard')).toHaveCount(1);
  await expect(page.getByTestId('LiquidationCard')).toHaveCount(1);

  await bank.clock(new Date(Date.now() + 7 * 86_400_000 + 120_000));
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('sellSelector').click();
  await page.getByTestId('sellButton').click();
  await expect(page.getByText('Saldo: u$s 1.350,40', { exact: true })).toBeVisible();
  // Dollars have cents: what they bring is told, not what was typed.
  await page.getByTestId('CalculatorForm.destinationInput').fill('100000');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await confirmOrder(page);
  await expect(page.getByText('Tu venta está siendo procesada')).toBeVisible();
  const [{ body } = {}] = await soldOrBought(bank, 'sell');
  const { amount = 0, rate = 0 } = (body ?? {}) as { amount?: number; rate?: number };
  const pesos = (Math.round(amount * rate * 100) / 100).toLocaleString('es-AR', { minimumFractionDigits: 2 });
  await expect(page.getByText(pesos)).toBeVisible();
});

test('the smallest purchase is still one when the price has moved before the confirmation', async ({
  page,
  bank,
}) => {
  // For fourteen minutes the price rises every two.
  const rise = 14 * 60_000;
  const start = Math.ceil(Date.now() / rise) * rise;
  await bank.clock(new Date(start));
  await openDollars(page);
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await page.getByTestId('CalculatorForm.destinationInput').fill('10');
  await bank.clock(new Date(start + 4 * 60_000));
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await expect(page.getByText('USD 10,00').first()).toBeVisible();
  await confirmOrder(page, bank);
  await expect(page.getByText('Tu compra está siendo procesada')).toBeVisible();
});

test('a declaration that did not come at the start is there before anybody can accept it', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/tooltip', drop: true, times: 3 }); // at the start, the login and the purchase
  await openDollars(page);
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await page.getByTestId('LoadAgain').getByRole('button', { name: 'Reintentar' }).click();
  await page.getByTestId('CalculatorForm.destinationInput').fill('100');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await page.getByTestId('LegalConditionsCard').click();
  await expect(page.getByText('Declaro bajo juramento')).toBeVisible();
});

test('who was refused because the price had changed finds the new one where one trades', async ({
  page,
  bank,
}) => {
  await openDollars(page);
  const price = page.getByTestId('buyButton.container').locator('div').first();
  const before = await price.textContent();
  await buyDollars(page, 'immediate', '100');
  await page.getByText(/^ARS [\d.]+ = USD 1$/).waitFor();
  await bank.clock(new Date(Date.now() + 8 * 60_000));
  await confirmOrder(page, bank);
  await expect(page.getByText('Hubo un problema')).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(price).not.toHaveText(before ?? '');
  expect(await soldOrBought(bank, 'buy')).toMatchObject([{ status: 422 }]);
});

test('a closed market sells nothing, says when it opens and leads back to it', async ({ page, bank }) => {
  await bank.turn('marketClosed');
  await openDollars(page);
  await page.getByTestId('sellSelector').click();
  await page.getByTestId('sellButton').click();
  await page.getByTestId('CalculatorForm.originInput').fill('100');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await confirmOrder(page, bank);
  await expect(page.getByText('No se concretó la venta')).toBeVisible();
  await page.getByTestId('CustomErrorScreen.confirmButton').click();
  await expect(page.getByTestId('buyButton')).toBeVisible();
  await page.getByTestId('sellSelector').click();
  await expect(page.getByTestId('DolarMepMainScreen').getByText('1.250,40')).toBeVisible();
});

test('a month’s limit holds back what is above it, and is told', async ({ page, bank }) => {
  await openDollars(page, 'contope');
  await expect(page.getByText('Límite de compra mensual: ARS 300.000')).toBeVisible();
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await page.getByTestId('CalculatorForm.originInput').fill('400000');
  await expect(page.getByText(/Tu límite mensual actual es ARS 300\.000/)).toBeVisible();
  await expect(page.getByTestId('CalculatorForm.buttonContinue')).toBeDisabled();
  expect(await soldOrBought(bank, 'buy')).toEqual([]);
});

test('automatic accreditation is changed outside its blocked hours only', async ({ page, bank }) => {
  // Three hours less in Buenos Aires. The clock stands still: a jump would end the session.
  await page.clock.setFixedTime(new Date('2026-03-10T16:00:59Z'));
  await openDollars(page, 'inversora');
  const toggle = page.getByTestId('AutomaticAccreditationRow.switch');
  await toggle.click();
  await expect(page.getByText('Fuera de horario')).toBeVisible();
  await page.getByTestId('BlockedHoursModal.button').click();

  await page.clock.setFixedTime(new Date('2026-03-10T16:01:00Z'));
  await toggle.click();
  await page.getByTestId('AutomaticAccreditationModal.buttonChange').click();
  await expect(toggle).toBeChecked();
  await expect(page.getByText('Por acreditar').first()).toBeVisible();
  expect(
    (await bank.requests(`${MARKET}/automatic`)).filter(({ method }) => method === 'POST'),
  ).toMatchObject([{ body: { automatic: true } }, { body: { automatic: false } }]);
});

test('what failed to load is no zero and no "Manual", and can be asked for again', async ({ page, bank }) => {
  await openInvestments(page);
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('AutomaticAccreditationLegalModal.accept').click();
  await expect(page.getByTestId('AutomaticAccreditationRow.switch')).toBeChecked();

  const priceAtHome = page.waitForResponse(/sale-price/);
  await openInvestments(page);
  await priceAtHome;
  await bank.fault({ path: `${MARKET}/sale-price`, status: 500 });
  await bank.fault({ path: `${MARKET}/automatic`, status: 500, times: 2 });
  await page.getByTestId('blueDollar').click();
  await expect(page.getByText('Reintentar')).toHaveCount(2);
  await expect(page.getByTestId('buyButton')).toBeDisabled();
  await expect(page.getByTestId('DolarMepMainScreen')).not.toContainText('0,00');
  await page.getByText('Reintentar').first().click();
  await buyDollars(page, 'immediate', '100');
  await expect(page.getByText('Detalle de compra')).toBeVisible();
  await expect(page.getByText('Tipo de acreditación')).toBeHidden();
});

test('receipts come by tens, month by month, and open; a filter begins anew', async ({ page, bank }) => {
  await openDollars(page);
  await page.getByRole('tab', { name: 'Historial' }).click();
  await page.getByTestId('Tenures.showAll').click();
  const rows = page.getByTestId('Receipts').getByTestId('MepMovementRow');
  await expect(rows).toHaveCount(10);
  await page.getByTestId('Receipts.buttonMore').click();
  await expect.poll(() => rows.count()).toBeGreaterThan(10);
  await rows.first().click();
  await expect(page.getByRole('dialog').getByText(/comprobante_.*\.pdf/)).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByTestId('Receipts.filter').click();
  await page.getByRole('button', { name: 'Hoy' }).click();
  await expect(page.getByText('No tenés comprobantes')).toBeVisible();
  await page.getByRole('button', { name: 'Hoy' }).first().click(); // on the page, not in the sheet that leaves
  await expect(rows).toHaveCount(10);
  const [last] = await bank.requests('api/v1/exchanges/dollar-mep/history');
  expect(last?.query).toMatchObject({ page: '1', pageSize: '10' });
});
