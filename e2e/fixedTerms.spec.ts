import type { Page } from '@playwright/test';

import { dayOf, writtenDate } from '../sandbox/frame/calendar.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { confirmOrder, openInvestments } from './openInvestments.ts';
import { wordsOf } from './wordsOf.ts';

/** Logs in and enters a deposit or a simulation, up to the choice of its term. */
async function simulate(page: Page, currency: 'ARS' | 'USD', amount: string, button = 'new') {
  await openInvestments(page);
  await page.getByTestId('fixedTerm').click();
  await page.getByTestId('InvestmentsIntroModal.buttonContinue').click();
  await simulateNext(page, currency, amount, button);
}

/** Simulates a deposit from the list of deposits. */
async function simulateNext(page: Page, currency: 'ARS' | 'USD', amount: string, button = 'new') {
  await page.getByTestId(`FixedTermsPendingsScreen.${button}`).click();
  await page.getByTestId('AccountSelectorModal').getByTestId(currency).click();
  await page.getByTestId('NewFixedTerm.amount').fill(amount);
  await page.getByTestId('NewFixedTerm.continue').click();
}

test('a deposit of dollars for 45 days is made once, and is paid back with interest', async ({
  page,
  bank,
}) => {
  await simulate(page, 'USD', '1000,50');
  await expect(page.getByTestId('TermRow.360')).toContainText('u$s1.020,24');
  await expectAccessible(page);
  await page.getByTestId('SelectFixedTermsDuration.other').click();
  await page.getByTestId('AnotherFixedTermDuration.term').fill('45');
  await page.getByTestId('AnotherFixedTermDuration.simulate').click();
  await page.getByTestId('TermRow.45').click();
  await bank.fault({ method: 'POST', path: 'api/v1/fixed-term', status: 400 });
  await confirmOrder(page, bank);
  await page.getByText('¡Ocurrió un error!').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('TermRow.45').click(); // the term typed before is still listed, though every page has loaded its data again
  await confirmOrder(page);
  await expect(page.getByText('Creaste un plazo fijo')).toBeVisible();
  expect(await bank.requests('api/v1/fixed-term', 'POST')).toMatchObject([
    { status: 200, body: { capital: 1000.5, term: 45 } },
    { status: 400 },
  ]);

  await bank.fault({ path: 'api/v1/fixed-term/history', status: 500, times: 99 }); // its receipt opens without the list
  await page.getByRole('button', { name: /Comprobante/ }).click();
  await expect(page.getByRole('button', { name: /Descargar/ }).first()).toBeVisible();
  await page.keyboard.press('Escape');
  await bank.heal();
  await page.getByRole('button', { name: 'Otra operación' }).click();
  await expect(page.getByText('u$s1.001,12')).toBeVisible();
  await page.route('**/fixed-terms-ticket', (call) => call.abort());
  await page.getByText('u$s1.001,12').click();
  await page.getByTestId('FixedTermDetailsModal.receipt').click();
  await page.getByText('¡Ocurrió un error!').click(); // the error covers the details
  await page.goBack();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await page.getByTestId('Header.back').click(); // leads home: the list of deposits wasn't opened twice
  await expect(page.getByText('249,90')).toBeAttached(); // 1.250,40 less the deposit
  await bank.clock(new Date(Date.now() + 46 * 86_400_000));
  await page.goto('/');
  await logIn(page);
  await expect(page.getByText('1.251,02')).toBeAttached();
});

test('a second deposit like the first stays unclear after a lost answer if the bank leaves out their numbers', async ({
  page,
  bank,
}) => {
  await bank.fault({
    method: 'GET',
    path: 'api/v1/fixed-term/history',
    times: 99,
    fields: { operation: null },
  });
  await simulate(page, 'ARS', '1000');
  await page.getByTestId('TermRow.30').click();
  await confirmOrder(page, bank);
  await page.getByRole('button', { name: 'Otra operación' }).click();
  await simulateNext(page, 'ARS', '1000');
  await page.getByTestId('TermRow.30').click();
  await bank.fault({ method: 'POST', path: 'api/v1/fixed-term', drop: true, carriedOut: true });
  await confirmOrder(page);
  // The new entry may be the first deposit, listed late.
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 40_000 });
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  await expect(page.getByText('¿Querés hacer otra?')).toBeVisible();
});

test('a deposit above the balance can be simulated and changed, but not made, also while the others can’t be listed', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/fixed-term/history', status: 500, times: 99 });
  await simulate(page, 'ARS', '900000');
  await page.getByTestId('TermRow.30').click();
  await confirmOrder(page);
  await page.getByRole('button', { name: 'Cambiar monto' }).click();
  await expect(page.getByTestId('NewFixedTerm.amount')).toHaveValue('900000');
  expect(await bank.requests('api/v1/fixed-term', 'POST')).toEqual([]);
});

test('after a simulation, the confirmation first tells that the deposit will be real', async ({ page }) => {
  await simulate(page, 'ARS', '5000', 'simulate');
  const warning = page.getByTestId('OutOfSimulationModal');
  await page.getByTestId('TermRow.30').click();
  await warning.getByRole('button', { name: 'Volver atrás' }).click();
  await page.getByTestId('TermRow.60').click();
  await expect(warning).toContainText('Estás por salir de la simulación');
  await warning.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByTestId('FixedTermConfirmScreen')).toContainText(/60 días.*30,50%/);
  await expect(warning).toBeHidden();
});

test.describe('on a phone in the time zone of Los Angeles', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a deposit confirmed just after midnight in Buenos Aires has that date, and is listed at once', async ({
    page,
    bank,
  }) => {
    const midnight = new Date(Date.now() + 86_400_000).setUTCHours(3, 0, 0, 0);
    await bank.clock(new Date(midnight - 60_000));
    await simulate(page, 'ARS', '1000');
    await page.getByTestId('TermRow.30').click();
    await bank.clock(new Date(midnight + 60_000));
    await confirmOrder(page, bank);
    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: /Comprobante/ }).click();
    await page
      .getByRole('button', { name: /Descargar/ })
      .first()
      .click();
    expect(await wordsOf(await download)).toContain(writtenDate(dayOf(new Date(midnight))));
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Otra operación' }).click();
    await expect(page.getByText('$1.023,84')).toBeVisible();
  });
});
