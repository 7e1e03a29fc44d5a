import type { Locator, Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { confirmFundOrder, openFunds } from './openFunds.ts';

const MINUTE = 60_000;
const holding = (page: Page) => inFront(page.getByTestId('HoldingCard.14296'));

/** Leaves the funds and comes back, which asks the bank again. */
async function lookAgain(page: Page) {
  await inFront(page.getByTestId('Header.back')).click();
  await inFront(page.getByTestId('investmentFunds')).click();
  await inFront(page.getByTestId('InvestmentAmountComponent')).waitFor();
}

test('a customer invests in a fund once, withdraws a part of it, and then the rest to the last cent', async ({
  page,
  bank,
}) => {
  const orders = async (kind: string) =>
    (await bank.requests(`api/v1/fci/${kind}`)).map(({ body }) => (body as { amount: number }).amount);
  await openFunds(page, 'inversora');
  await page.getByTestId('InvestmentAmountComponent').click();
  const hint = page.getByText('Tocá acá para empezar a invertir.');
  await expect(hint).toBeVisible();
  await expectAccessible(page);
  await expect(async () => {
    if (await hint.isHidden()) await page.getByTestId('InvestmentAmountComponent').click(); // it hides after 4 s
    await hint.click({ timeout: 1000 });
  }).toPass();
  await expect(inFront(page.getByTestId('Header.title'))).toHaveText('Lumo Renta Pesos'); // the first fund
  await page.getByTestId('FciFundScreen.invest').click();
  const paid = page.getByTestId('FciEnterAmountInvestScreen.amount');
  await paid.fill('999,99');
  await expect(page.getByText('El monto mínimo de inversión es de $1.000,00')).toBeVisible();
  await expect(page.getByTestId('FciEnterAmountInvestScreen.continue')).toBeDisabled();
  await paid.fill('10000,55');
  await page.getByTestId('FciEnterAmountInvestScreen.continue').click();
  await confirmFundOrder(page, bank, 'inversora');
  await expect(page.getByText('¡Tu orden fue aceptada!')).toBeVisible();
  expect(await orders('subscription')).toEqual([10_000.55]);

  await page.getByRole('button', { name: 'Otra operación' }).click();
  await expect(holding(page)).toContainText('En proceso');
  await expect(holding(page)).toContainText('$10.000,55');
  await bank.clock(new Date(Date.now() + 11 * MINUTE));
  await lookAgain(page);
  await expect(holding(page)).not.toContainText('En proceso');

  await holding(page).click();
  await page.getByTestId('FciMyFundScreen.withdraw').click();
  const taken = page.getByTestId('FciEnterAmountWithdrawScreen.amount');
  await taken.fill('4000');
  await page.getByTestId('FciEnterAmountWithdrawScreen.continue').click();
  await confirmFundOrder(page);
  await expect(page.getByText('Retiraste', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Otra operación' }).click();
  await expect(holding(page).first()).toContainText('-$4.000,00');

  await bank.clock(new Date(Date.now() + 22 * MINUTE));
  await lookAgain(page);
  await holding(page).click();
  await page.getByTestId('FciMyFundScreen.withdraw').click();
  await page.getByRole('button', { name: 'Retirar todo' }).click();
  await page.getByTestId('FciEnterAmountWithdrawScreen.continue').click();
  await confirmFundOrder(page);
  await expect(page.getByText('Retiraste', { exact: true })).toBeVisible();
  expect(await orders('rescue')).toHaveLength(2);
  await bank.clock(new Date(Date.now() + 33 * MINUTE));
  await page.getByRole('button', { name: 'Otra operación' }).click();
  await expect(inFront(page.getByTestId('InvestmentAmountComponent'))).toContainText('$0,00');
});

test('a fund takes no money until its market opens, and pays back at most 80 % of a holding', async ({
  page,
  bank,
}) => {
  await bank.turn('fundsClosed');
  await openFunds(page);
  await holding(page).click();
  await page.getByTestId('FciMyFundScreen.invest').click();
  await expect(page.getByText('El horario operativo de este fondo')).toBeVisible();
  await page.getByTestId('FciMessageModal.firstButton').click();
  await page.getByTestId('FciMyFundScreen.withdraw').click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByRole('button', { name: 'Retirar todo' }).click();
  await expect(page.getByText('80%', { exact: true })).toBeVisible();
  await expect(page.getByTestId('FciEnterAmountWithdrawScreen.continue')).toBeEnabled();
  await page.getByTestId('FciEnterAmountWithdrawScreen.amount').fill('9999999');
  await expect(page.getByText('El máximo disponible para retiro es el 80%')).toBeVisible();
  await expect(page.getByTestId('FciEnterAmountWithdrawScreen.continue')).toBeDisabled();

  await bank.turn('fundsClosed', false);
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('FciMyFundScreen.invest').click();
  await expect(page.getByTestId('FciEnterAmountInvestScreen.amount')).toBeVisible();
});

test('funds that failed to load show no amount, the chart names its months, and receipts open', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/fci/tenure', status: 500 });
  await openFunds(page);
  await expect(page.getByTestId('InvestmentAmountComponent')).toContainText('Reintentar');
  await expect(page.getByTestId('InvestmentAmountComponent')).not.toContainText('$');
  await inFront(page.getByTestId('InvestmentAmountComponent')).click();

  await holding(page).click();
  const months = page.getByTestId('FundEvolutionChart.MONTH');
  await months.click();
  await expect(months).toHaveAttribute('aria-pressed', 'true'); // the chart ignores keys while it loads
  const chart = page.getByRole('slider', { name: 'Evolución' });
  await chart.press('ArrowLeft');
  const month = new Intl.DateTimeFormat('es', { month: 'long', timeZone: 'America/Buenos_Aires' });
  await expect(chart).toHaveAttribute('aria-valuetext', new RegExp(`^${month.format()} \\d{4}: \\$`, 'i'));
  await expectAccessible(page);

  await inFront(page.getByTestId('Header.back')).click();
  await inFront(page.getByTestId('FciMenu')).click();
  // The bank may send shorter pages than the 15 rows that it was asked for.
  await page.route('**/fci/operations', (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), pageSize: 10 } }),
  );
  await page.getByTestId('FciMenu.FciReceiptsScreen').click();
  const thirdPage = expect.objectContaining({ body: expect.objectContaining({ page: 3 }) });
  await expect(async () => {
    await page.getByTestId('FundReceiptRow').last().scrollIntoViewIfNeeded();
    expect(await bank.requests('api/v1/fci/operations')).toContainEqual(thirdPage);
  }).toPass();
  await page.getByTestId('FundReceiptRow').first().click();
  await expect(page.getByText(/^operacion-\d+/)).toBeVisible();
});

test('funds show although the bank leaves out details, and orders send back account codes of 0', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/fci/operations', times: 99, fields: { id: null, operation: null } });
  await bank.fault({ path: 'api/v1/fci/tenure', times: 99, fields: { operationType: 0, subOperation: 0 } });
  await bank.fault({ path: 'api/v1/fci/funds', fields: { fundDetail: null, timeFrom: null } });
  await openFunds(page);
  await holding(page).click();
  await expect(page.getByTestId('FciMovementItem')).toHaveCount(3);
  await page.getByTestId('FciMyFundScreen.invest').click();
  await expect(inFront(page.getByText('Ocurrió un error'))).toBeVisible(); // the fund has no price
  await page.getByTestId('FciMessageModal.firstButton').click();

  await inFront(page.getByTestId('Header.back')).click();
  await lookAgain(page);
  await holding(page).click();
  const chart = page.getByRole('slider', { name: 'Evolución' });
  await chart.waitFor();
  const history = 'api/v1/fci/historical-tenure';
  await bank.fault({ path: history, times: 99, status: 500 });
  await Promise.all([
    page.waitForResponse(`**/${history}?*`),
    page.getByTestId('FundEvolutionChart.MONTH').click(),
  ]);
  await expect(chart).toBeVisible(); // still the one of days
  await page.getByTestId('FciMyFundScreen.invest').click();
  await page.getByTestId('FciEnterAmountInvestScreen.amount').fill('2000');
  await page.getByTestId('FciEnterAmountInvestScreen.continue').click();
  await bank.fault({ path: 'api/v1/fci/subscription', drop: true, carriedOut: true });
  await confirmFundOrder(page, bank);
  await expect(page.getByText('¡Tu orden fue aceptada!')).toBeVisible(); // found in the bank's list
  const [order] = await bank.requests('api/v1/fci/subscription');
  expect(order?.body).toMatchObject({ account: { operation: 0, operationType: 0, subOperation: 0 } });
});

test('holdings in funds that come late move nothing, and money is taken out while their history hangs', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/fci/tenure', delayMs: 12_000 });
  const late = page.waitForResponse('**/fci/tenure');
  await openFunds(page);
  const total = inFront(page.getByTestId('InvestmentAmountComponent'));
  await expect(total).toContainText('Reintentar');
  await late;
  await page.getByTestId('FundRow.14296').click();
  for (const part of ['acumulated-interest', 'historical-tenure', 'operations'])
    await bank.fault({ path: `api/v1/fci/${part}`, times: 99, delayMs: 600_000 });
  await inFront(page.getByTestId('Header.back')).click();
  await holding(page).click();
  await page.getByTestId('FciMyFundScreen.withdraw').click();
  await page.getByTestId('FciEnterAmountWithdrawScreen.continue').click();
  await confirmFundOrder(page, bank);
  await expect(page.getByText('Retiraste', { exact: true })).toBeVisible();
});

test('the total in funds isn’t shown before the list of funds has loaded', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/fci/funds', status: 500 });
  await openFunds(page);
  const total = inFront(page.getByTestId('InvestmentAmountComponent'));
  await expect(total).toContainText('-');
  await expect(total).not.toContainText('$');
  await total.click();
  await expect(total).toContainText('Rendimientos');
});

test('a cautious investor is warned of a risky fund, though their profile failed to load at the login', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/investor/test', status: 500, times: 2 }); // at the login, and on the way to the funds
  await bank.fault({ path: 'api/v1/investments/dolar-mep/user-status', status: 500 });
  await page.goto('/');
  await logIn(page, 'contope');
  await page.keyboard.press('Escape');
  await inFront(page.getByRole('button', { name: 'Inversiones', exact: true }))
    .first()
    .click();
  await expect(page.getByText('Ocurrió un error')).toBeVisible();
  await page.getByTestId('investmentFunds').click();
  await page.getByText('Lumo Ahorro Dinámico').click();
  await page.getByRole('button', { name: 'Invertir' }).click();
  await expect(page.getByText('tiene un riesgo mayor al de tu perfil')).toBeVisible();
});

test('help pages turn by themselves, but wait for customers who scroll, press a key or avoid motion', async ({
  page,
}) => {
  await page.clock.install();
  await openFunds(page);
  const help = page.getByTestId('FaqsFciScreen');
  const isAt = (question: string) => expect(help.getByText(question)).toBeInViewport();
  async function reopen(press = (item: Locator) => item.click()) {
    if (await help.isVisible()) await help.getByRole('button', { name: 'Cerrar' }).click();
    await page.getByTestId('FciMenu').click();
    await press(page.getByTestId('FciMenu.FaqsFciScreen'));
    await isAt('¿Qué es un fondo común de inversión?');
  }

  await reopen();
  await page.clock.runFor(6000);
  await isAt('¿En qué invierte un fondo?');
  await help.getByText('¿En qué invierte un fondo?').hover();
  await page.mouse.wheel(0, 50);
  await page.clock.runFor(20_000);
  await isAt('¿En qué invierte un fondo?');
  await help.getByRole('button', { name: 'Continuar' }).click();
  await isAt('¿Qué es una cuotaparte?');

  await reopen();
  await page.keyboard.press('Tab');
  await page.clock.runFor(20_000);
  await isAt('¿Qué es un fondo común de inversión?');

  await reopen((item) => item.press('Enter'));
  await page.clock.runFor(20_000);
  await isAt('¿Qué es un fondo común de inversión?');

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await reopen();
  await page.clock.runFor(20_000);
  await isAt('¿Qué es un fondo común de inversión?');
});
