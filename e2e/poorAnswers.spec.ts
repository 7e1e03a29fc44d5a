import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { closeSheets, mainPages, openPage, settle } from './mainPages.ts';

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
      const failures = page.getByText(/^(Reintentar|¡Ocurrió un error!)$/).locator('visible=true');
      expect.soft(await failures.allTextContents()).toEqual([]);
      await closeSheets(page);
    });
});
