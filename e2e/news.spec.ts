import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { inApp } from './inApp.ts';
import { fillLogin, logIn } from './logIn.ts';
import { closeSheets, mainPages, openPage, settle } from './mainPages.ts';
import { openCardsTab } from './openCardsTab.ts';

/** Tells the app that an order has ended, so that the open page reloads; if `isUnsure`, once more a little later. */
const tellNews = (page: Page, isUnsure = false) => inApp(page, 'orderEnded', 'call', null, { isUnsure });

/** Returns all text of the page or the sheet over it. Replaces numbers with 0, since prices change by themselves. */
async function look(page: Page) {
  await settle(page);
  return (await page.locator('body').ariaSnapshot()).replace(/-?\d+/g, '0');
}

test('pages that reload after an order open no sheet, and keep the customer’s choices', async ({
  page,
  bank,
}) => {
  test.slow();
  await bank.flow('credit_cards', false); // its tab shows a notice about that
  await page.goto('/');
  await logIn(page);
  for (const [stack, screen] of mainPages)
    await test.step(screen, async () => {
      await openPage(page, stack, screen);
      await closeSheets(page);
      const tabs = page.getByRole('tab', { selected: false }).locator('visible=true');
      if (stack !== 'HomeStack' && (await tabs.count())) await tabs.last().click();
      const before = await look(page);
      for (let times = 0; times < 10; times += 1) {
        await tellNews(page, times === 0);
        await page.waitForTimeout(times < 5 ? 50 : 400);
      }
      expect.soft(await look(page), screen).toBe(before);
    });
});

test('a page that a link opened doesn’t open again once the customer has left it', async ({ page, bank }) => {
  await page.goto('/dolar-mep');
  await fillLogin(page);
  await expect(page.getByTestId('DolarMepMainScreen')).toBeVisible({ timeout: 30_000 });
  await closeSheets(page);
  await page.getByTestId('Header.back').last().click();
  const before = await look(page);
  await bank.fault({ path: 'api/v1/investments/dolar-mep/user-status', status: 500 });
  for (const _ of ['fails', 'works again']) {
    await tellNews(page);
    await settle(page);
  }
  expect(await look(page)).toBe(before);
});

test('a credit card stays visible when the bank switches credit cards off meanwhile', async ({
  page,
  bank,
}) => {
  await openCardsTab(page, 'cliente');
  const tile = page.getByTestId(/^SmallCreditCard.buttonCard/);
  await expect(tile).toBeVisible();
  await bank.flow('credit_cards', false);
  await tellNews(page);
  await settle(page);
  await expect(tile).toBeVisible();
});

test('the card offer and the promotions stay on the home when reloading after an order fails', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await logIn(page, 'oferta');
  const home = page.getByTestId('AccountPage.ARS');
  await expect(home.getByText('CAMILA')).toBeVisible();
  await bank.fault({ path: 'api/v1/cards/active-cards', status: 500 });
  const failed = page.waitForResponse(/active-cards/);
  await tellNews(page);
  await failed;
  await settle(page);
  await expect(home.getByText('CAMILA')).toBeVisible();
  await expect(home.getByText('Promociones')).toBeVisible();
});

for (const [stack, screen, path] of [
  ['FciStack', 'FciMainScreen', 'api/v1/fci/tenure'],
  ['FixedTermsStack', 'FixedTermsPendingsScreen', 'api/v1/fixed-term/history'],
] as const)
  test(`${screen} returns to the chosen tab after its list has failed to load`, async ({ page, bank }) => {
    await page.goto('/');
    await logIn(page);
    await openPage(page, stack, screen);
    await settle(page);
    const tab = page.getByTestId(screen).getByRole('tab').last();
    await tab.click();
    await bank.fault({ path, status: 500 });
    await tellNews(page);
    await expect(tab).toBeHidden();
    await closeSheets(page);
    await page.getByTestId(screen).getByText('Reintentar').click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  });
