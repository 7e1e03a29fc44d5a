import type { Page } from '@playwright/test';

import type { ShortcutItem } from '../src/services/ShortcutsService.types.ts';
import type { PracticeBank } from './fixtures.ts';
import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

const path = 'api/v1/useractions';

/**
 * Opens the sheet of shortcuts through the app's store, since no button does yet. The store comes from React's internal
 * data: if the sheet no longer opens after an upgrade of React, look here.
 */
async function openSheet(page: Page) {
  await page.evaluate(() => {
    type Fiber = { child: Fiber | null; memoizedProps?: { store?: { dispatch(action: object): void } } };
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const [name = ''] = Object.keys(root).filter((key) => key.startsWith('__reactContainer'));
    let fiber: Fiber | null | undefined = root[name];
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    fiber?.memoizedProps?.store?.dispatch({ type: 'showThunder', thunderModal: { show: true } });
  });
  await expect(page.getByTestId('ThunderModal.ManagButton')).toBeVisible();
}

const handle = (page: Page, name: string) => page.getByRole('button', { name: `Mover ${name}` });

/** Returns the lists that the app has saved at the bank, newest first, with disabled shortcuts in brackets. */
async function saved(bank: PracticeBank) {
  const changes = await bank.requests(path, 'PUT');
  return changes.map(({ body }) =>
    (body as ShortcutItem[]).map(({ actionType, enabled }) => (enabled ? actionType : `(${actionType})`)),
  );
}

test.beforeEach(async ({ page }) => {
  await page.goto('/');
});

test('shortcuts can be reordered by hand and by keyboard, and are saved', async ({ page, bank }) => {
  await logIn(page);
  await openSheet(page);
  await page.getByTestId('ThunderModal.ManagButton').click();

  const below = handle(page, 'Ingresar dinero, 2');
  const { y = 0, height = 0 } = (await below.boundingBox()) ?? {};
  await handle(page, 'Transferir, 1').hover();
  await page.mouse.down();
  await page.mouse.move(40, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await handle(page, 'Transferir, 2').press('ArrowDown');
  await expect(handle(page, 'Transferir, 3')).toBeFocused();
  await page.getByRole('switch', { name: 'Plazo fijo' }).click();
  await page.getByRole('switch', { name: 'Ingresar dinero' }).click();

  await page.getByTestId('Header.back').click();
  const order = ['cash_extractions', 'transfers', 'pmc', 'fixed_terms_simulate'];
  await expect.poll(() => saved(bank)).toEqual([[...order, '(add_money)', '(coin_transactions)']]);
});

test('shortcuts that failed to load never overwrite the customer’s own', async ({ page, bank }) => {
  await bank.fault({ path, status: 503, times: 99 });
  await logIn(page);
  await openSheet(page);
  await page.getByTestId('ThunderModal.ManagButton').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await bank.heal();
  await page.keyboard.press('Escape');

  await openSheet(page);
  await page.getByTestId('ThunderModal.ManagButton').click();
  await expect(page.getByRole('switch')).toHaveCount(6);
  await page.goBack();
  await expect.poll(() => saved(bank)).toHaveLength(1);
  expect((await saved(bank))[0]).toHaveLength(6);
});
