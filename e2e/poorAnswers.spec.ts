import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { closeSheets, mainPages, openPage, settle } from './mainPages.ts';

const failures = (page: Page) => page.getByText(/^(Reintentar|¡Ocurrió un error!)$/).locator('visible=true');

/** Fields that a bank may leave out of its answers. To the app, `null` is the same as an absent value. */
const left = `
  firstName lastName fullName contactName email alias description reference categoryTitle didi imageLink logo
  detail totalsToPay consumptions liquidatedMovements notLiquidatedMovements promotions enabledProducts fundDetail
  debts accessions tickets created_at activeLoans canceledLoans payedAmount operation`;
const fields = Object.fromEntries(left.match(/\w+/g)?.map((name) => [name, null]) ?? []);

test('every main page opens for a bank that leaves out much', async ({ page, bank }) => {
  test.slow();
  await bank.fault({ path: '**', times: 10_000, fields });
  await page.goto('/');
  await logIn(page);
  for (const [stack, screen] of [...mainPages, ['CreditCardStack', 'CreditCardMainScreen'] as const])
    await test.step(screen, async () => {
      await openPage(page, stack, screen);
      await settle(page);
      expect.soft(await failures(page).allTextContents()).toEqual([]);
      await closeSheets(page);
    });
});

test('newcomers read no error where the bank answers nothing, since they have nothing yet', async ({
  page,
  bank,
}) => {
  for (const path of ['crypto/balances', 'crypto/movements/*', 'investments/dolar-mep/tenure', 'sube/cards'])
    await bank.fault({ path: `api/v1/${path}`, times: 99, body: '' });
  await page.goto('/');
  await logIn(page);
  for (const [stack, screen, text] of [
    ['SubeStack', 'SubeScreen', 'Cargar Tarjeta'],
    ['DolarMepStack', 'DolarMepMainScreen', 'No tenés compras pendientes'],
    ['CryptoStack', 'CryptoMainScreen', 'Empezá a invertir en Cripto!'],
  ] as const) {
    await openPage(page, stack, screen);
    await closeSheets(page);
    await expect(page.getByText(text).locator('visible=true')).toBeVisible();
    await expect(failures(page)).toHaveCount(0);
  }
  await page.getByTestId('CryptoMainScreen.buttonBTC').click();
  await expect(page.getByText('Todavía no tenés movimientos')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Comprar', exact: true })).toBeEnabled();
  await expect(failures(page)).toHaveCount(0);
});
