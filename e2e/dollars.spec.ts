import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { buyDollars, confirmOrder, openDollars, openInvestments } from './openInvestments.ts';
import { tryAgain } from './tryAgain.ts';

const MARKET = 'api/v1/investments/dolar-mep';

/** Reads the rate on the confirmation. */
async function shownRate(page: Page) {
  const text = await page.getByText(/^ARS [\d.]+ = USD 1$/).textContent();
  return Number(text?.split(' ')[1]);
}

const soldOrBought = async (bank: PracticeBank, what: 'buy' | 'sell') =>
  (await bank.requests(`${MARKET}/${what}-dollars`)).map(({ status, body }) => ({ status, body }));

test('dollars are bought at the price shown, credited once they are ready, and sold again', async ({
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

  // A week later both purchases can be credited.
  await bank.clock(new Date(Date.now() + 7 * 86_400_000));
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Inversiones', exact: true }).first().click();
  await page.getByTestId('blueDollar').click();
  await expect(page.getByTestId('SellAvailableCard')).toHaveCount(2);
  await expectAccessible(page);
  await page.getByTestId('SellAvailableCard').first().click();
  const letGo = await holdBack(page, /flows-status/);
  await page.getByTestId('AccreditModal.buttonConfirm').click();
  await expect(page.getByTestId('ContainerParent.loader')).toBeVisible(); // else, another could be confirmed meanwhile
  letGo();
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
  // Dollars are rounded to cents: the page must show the pesos that they bring, not those that were typed.
  await page.getByTestId('CalculatorForm.destinationInput').fill('100000');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await confirmOrder(page);
  await expect(page.getByText('Tu venta está siendo procesada')).toBeVisible();
  const [{ body } = {}] = await soldOrBought(bank, 'sell');
  const { amount = 0, rate = 0 } = (body ?? {}) as { amount?: number; rate?: number };
  const pesos = (Math.round(amount * rate * 100) / 100).toLocaleString('es-AR', { minimumFractionDigits: 2 });
  await expect(page.getByText(pesos)).toBeVisible();
});

test('the smallest purchase of dollars is still accepted when the price rises before the confirmation', async ({
  page,
  bank,
}) => {
  // The practice bank's price rises every two minutes, for fourteen minutes.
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

test('nobody can accept the sworn statement for dollars before its text has loaded', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/tooltip', drop: true, times: 99 });
  await openDollars(page);
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await tryAgain(bank, page.getByTestId('LoadAgain').getByRole('button', { name: 'Reintentar' }));
  await page.getByTestId('CalculatorForm.destinationInput').fill('100');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await page.getByTestId('LegalConditionsCard').click();
  await expect(page.getByText('Declaro bajo juramento')).toBeVisible();
});

test('after an order refused for its old price, the trading page shows the new price', async ({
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

test('dollars can’t be sold while the market is closed', async ({ page, bank }) => {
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

test('a sale typed as the largest amount in pesos stays below it, also on the confirmation', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: `${MARKET}/sale-price`, times: 99, fields: { price: 1456.37 } });
  await bank.fault({
    path: 'api/v1/exchanges/dollar-mep/settings',
    times: 99,
    fields: { maximumArsAmount: 500_000 },
  });
  await openDollars(page);
  await page.getByTestId('sellSelector').click();
  await page.getByTestId('sellButton').click();
  await page.getByTestId('CalculatorForm.destinationInput').fill('500000');
  await expect(page.getByTestId('CalculatorForm.originInput')).toHaveValue('343.31'); // 343.32 bring 500,000.95
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await expect(page.getByText('USD 343,31')).toBeVisible();
  await expect(page.getByText('$ 499.986,38').first()).toBeVisible();
});

test('without a price there is no purchase', async ({ page, bank }) => {
  await openDollars(page);
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await page.getByTestId('CalculatorForm.originInput').fill('100000');
  await bank.fault({ path: `${MARKET}/purchase-price`, times: 99, fields: { price: null } });
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('Header.back').last().click();
  await expect(inFront(page.getByTestId('buyButton'))).toBeDisabled();
});

test('the page shows the monthly limit for dollars, and nobody can buy more', async ({ page, bank }) => {
  await openDollars(page, 'contope');
  await expect(page.getByText('Límite de compra mensual: ARS 300.000')).toBeVisible();
  await page.getByTestId('buyButton').click();
  await page.getByTestId('PurchaseTermModal.immediate').click();
  await page.getByTestId('CalculatorForm.originInput').fill('400000');
  await expect(page.getByText(/Tu límite mensual actual es ARS 300\.000/)).toBeVisible();
  await expect(page.getByTestId('CalculatorForm.buttonContinue')).toBeDisabled();
  expect(await soldOrBought(bank, 'buy')).toEqual([]);
});

test('dollars that the bank is still working on count as credited, though its answer got lost', async ({
  page,
  bank,
}) => {
  await page.route(/\/tenure\?/, async (route) => {
    const response = await route.fetch();
    const holdings: { status: string }[] = await response.json();
    const inProcess = { status: 'PENDING', flow: 'CREDIT' };
    const json = holdings.map((each) => (each.status === 'LIQUIDATION' ? { ...each, ...inProcess } : each));
    await route.fulfill({ response, json });
  });
  await openDollars(page, 'inversora');
  await page.getByTestId('SellAvailableCard').first().click();
  await page.getByTestId('AccreditModal.buttonConfirm').click();
  const next = { path: 'api/v1/exchanges/dollar-mep/history', status: 503 }; // the page below can't reload its lists
  await bank.fault({ path: 'api/v1/exchanges/dollar-mep/credit', drop: true, carriedOut: true, next });
  await confirmByCode(page, bank, 'inversora');
  await expect(page.getByText('Acreditaste')).toBeVisible();
  await expect(page.getByText('¡Ocurrió un error!')).toBeHidden();
});

test('automatic crediting of dollars can’t be changed during its blocked hours', async ({ page, bank }) => {
  // 13:00:59 in Buenos Aires. The clock stands still, since a jump would end the session.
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
  expect(await bank.requests(`${MARKET}/automatic`, 'POST')).toMatchObject([
    { body: { automatic: true } },
    { body: { automatic: false } },
  ]);
});

test('dollar prices that failed to load don’t show as zero, and can be reloaded', async ({ page, bank }) => {
  await openInvestments(page);
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('AutomaticAccreditationLegalModal.accept').click();
  await expect(page.getByTestId('AutomaticAccreditationRow.switch')).toBeChecked();

  await openInvestments(page);
  await expect(page.getByTestId('InvestmentSelectorScreen')).toContainText(/USD\s*\d+,\d\d/); // its price is loaded
  await bank.fault({ path: `${MARKET}/purchase24-price`, status: 500 });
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

test('dollars are bought although limits, holdings, movements and the customer’s right to invest don’t load', async ({
  page,
  bank,
}) => {
  const exchanges = 'api/v1/exchanges/dollar-mep';
  for (const path of [`${exchanges}/settings`, `${exchanges}/history`, `${MARKET}/tenure`])
    await bank.fault({ path, times: 99, delayMs: 600_000 });
  await bank.fault({ path: `${MARKET}/user-status`, times: 99, status: 500 });
  await openDollars(page);
  await expect(inFront(page.getByText('Reintentar'))).toBeVisible(); // instead of the holdings
  await buyDollars(page, 'immediate', '100');
  await confirmOrder(page, bank);
  await expect(page.getByText('Tu compra está siendo procesada')).toBeVisible();
});

test('receipts for dollars load ten at a time, can be filtered, and open', async ({ page, bank }) => {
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
  await page.getByRole('button', { name: 'Hoy' }).first().click(); // the button on the page, not the one in the closing sheet
  await expect(rows).toHaveCount(10);
  const [last] = await bank.requests('api/v1/exchanges/dollar-mep/history');
  expect(last?.query).toMatchObject({ page: '1', pageSize: '10' });

  const filter = page.getByRole('dialog');
  const openFilter = () => page.getByTestId('Receipts.filter').click();
  const save = () => page.getByTestId('ReceiptFilterForm.buttonSave').click();
  await openFilter();
  await filter.getByRole('button', { name: 'Limpiar filtros' }).click();
  await expect(filter).toHaveCount(0);
  await openFilter();
  await filter.getByRole('button', { name: 'Compra' }).click();
  await save();
  await expect(filter).toHaveCount(0);
  await openFilter();
  await expect(filter.getByRole('button', { name: 'Último año' })).toHaveAttribute('aria-pressed', 'false');

  // A day whose chip was pressed away doesn't return with the next filter.
  await page.getByTestId('ReceiptFilterForm.day').click();
  await page.getByRole('button', { name: 'Mes anterior' }).click();
  await page.getByTestId(/^MonthCalendar\..*-15$/).click();
  await save();
  await expect(filter).toHaveCount(0);
  await page.getByRole('button', { name: /^15\// }).click();
  await openFilter();
  await expect(page.getByTestId('ReceiptFilterForm.day')).toContainText('Seleccionar');
});
