import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { setHidden } from './setHidden.ts';
import { setOffline } from './setOffline.ts';

const login = (page: Page) => page.getByTestId('LoginScreen.buttonLogin');

test.beforeEach(async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
});

test('after five minutes without use the customer has to log in again, also without network', async ({
  page,
}) => {
  await setHidden(page, true);
  await page.clock.fastForward('04:30');
  await setHidden(page, false);
  await expect(login(page)).toBeHidden();

  await setHidden(page, true);
  await page.clock.fastForward('00:31');
  await setOffline(page, true);
  await setHidden(page, false);
  await expect(login(page)).toBeVisible({ timeout: 1000 });
  await page.goBack().catch(() => null);
  await expect(page.getByTestId('AccountPage.ARS')).toBeHidden();
});

test('an expired session also ends at the bank, and the next customer sees nothing of it', async ({
  page,
  bank,
}) => {
  await page.clock.fastForward('05:01');
  await expect(login(page)).toBeVisible({ timeout: 1000 });
  const path = /^api\/v1\/user\/logout\/\d{11}$/;
  await expect
    .poll(async () => (await bank.requests()).find((request) => path.test(request.path)))
    .toMatchObject({ status: 200, headers: { authorization: 'Bearer <token>' } });

  await logIn(page, 'sindolares');
  await expect(page.getByText('Marta')).toBeVisible();
  await expect(page.getByText('845.320,75')).toBeHidden();
});

test('a session that the bank has ended, as when its day is changed, leads to the login, not to an error', async ({
  page,
  context,
}) => {
  const startPage = await context.newPage();
  await startPage.goto('/sandbox');
  const changed = startPage.waitForEvent('load');
  await startPage.getByRole('button', { name: 'Treinta días más' }).click();
  await changed;
  // A home that is still loading meets the end of the session by itself.
  await page
    .getByRole('button', { name: 'SUBE' })
    .click({ timeout: 10_000 })
    .catch(() => undefined);
  await expect(login(page)).toBeVisible();
  await expect(page.getByText('¡Ocurrió un error!')).toBeHidden();
  await logIn(page);
});

test('a call that fails after the session has ended shows no error', async ({ page, bank }) => {
  await page.getByTestId('movements').first().click();
  await page.getByRole('button', { name: 'Filtrar' }).click();
  await bank.fault({ path: 'api/v1/account/*/movements', delayMs: 1500, status: 500, times: 5 });
  const asked = page.waitForRequest(/\/movements/);
  await page.getByRole('button', { name: '15 días' }).click();
  await asked;
  await page.clock.fastForward('05:01');
  await expect(login(page)).toBeVisible({ timeout: 1000 });
  await page.waitForTimeout(2000);
  await expect(page.getByText('¡Ocurrió un error!')).toBeHidden();
});
