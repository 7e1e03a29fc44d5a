import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import type { PracticeBank } from './fixtures.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { swipe } from './swipe.ts';
import { tryAgain } from './tryAgain.ts';

const list = (page: Page) => page.getByTestId('MovementsFilterScreen.list');
const ofMovements = { path: 'api/v1/account/*/movements' };

/** Returns the numbers of the pages of movements that the app has loaded since its start, in their order. */
async function askedPages(bank: PracticeBank) {
  const requests = await bank.requests();
  return requests
    .filter(({ path }) => path.endsWith('/movements'))
    .map(({ query }) => Number(query.pageNumber))
    .reverse();
}

async function openMovements(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await expect(page.getByText('Últimos movimientos').first()).toBeVisible();
  await page.getByTestId('movements').first().click();
}

async function choose(page: Page, days: string) {
  await page.getByRole('button', { name: 'Filtrar' }).click();
  await page.getByRole('button', { name: days }).click();
}

/** Scrolls the list from top to bottom, and returns each month's title and each amount once. */
async function readAll(page: Page) {
  const seen = new Set<string>();
  for (let step = 0; step < 12; step += 1) {
    for (const text of await list(page)
      .getByText(/^(\D+ 20\d\d|-?\$ .+)$/)
      .allTextContents())
      seen.add(text);
    await list(page).hover();
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  return [...seen];
}

test('31 movements of two months load as three pages, and each month has its title once', async ({
  page,
  bank,
}) => {
  await openMovements(page, 'dosmeses');
  await expect.poll(() => askedPages(bank)).toEqual([1, 1, 2, 3]); // the home has asked for the first one, too
  await expectAccessible(page);
  const texts = await readAll(page);
  expect(texts.filter((text) => /20\d\d$/.test(text))).toHaveLength(2);
  expect(texts.filter((text) => text.includes('$'))).toHaveLength(31);
});

test('a late answer never shows movements of a period that is no longer chosen', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await expect(page.getByText('Ver todos').first()).toBeVisible();
  await bank.fault({ ...ofMovements, delayMs: 2000 });
  await page.getByTestId('movements').first().click();
  const earlier = list(page).getByText('Carga SUBE').first(); // there is none today, whatever the day
  const ofToday = page.waitForResponse(/\/movements\?/);
  await choose(page, 'Hoy');
  await ofToday;
  await page.waitForTimeout(2000);
  await expect(earlier).toBeHidden();

  await page.getByRole('button', { name: 'Hoy', pressed: true }).click();
  await expect(earlier).toBeVisible();
});

test('movements that failed to load say so, and load on scrolling further', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page, 'dosmeses');
  await expect(page.getByText('Ver todos').first()).toBeVisible();
  await page.route(/\/movements\?.*pageNumber=2/, (route) => route.abort(), { times: 1 });
  await page.getByTestId('movements').first().click();
  await expect(list(page).getByText('Reintentar')).toBeVisible();
  expect(await askedPages(bank)).toEqual([1, 1]);
  expect((await readAll(page)).filter((text) => text.includes('$'))).toHaveLength(31);
});

test('a month’s movements can be filtered by category, until the month changes', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await bank.fault({ path: 'api/v1/information/accountAverageBalances', status: 500, times: 9 });
  await page.getByText('Mi dinero').click();
  await expect(page.getByText('Vas a poder ver tu saldo promedio al terminar el mes')).toBeVisible();
  await page.getByRole('button', { name: 'Mes anterior' }).click();
  await tryAgain(bank, page.getByText('Reintentar')); // an average that failed to load must not show as 0
  await expect(page.getByText('respecto del mes anterior')).toBeVisible();
  await expectAccessible(page);

  const movements = page.getByTestId('AdiMainScreen.list');
  await page.getByRole('button', { name: 'Transferencias' }).click();
  await page.getByRole('button', { name: 'Retiro de dinero' }).click();
  await expect(movements.getByText('Extracción en cajero')).toBeVisible();
  await expect(movements.getByText('Carga SUBE')).toBeHidden();
  await expect(page.getByTestId('AdiSubtotal').getByText('Egresos')).toBeVisible();
  const lastQuery = async () =>
    (await bank.requests()).find(({ path }) => path.endsWith('/movementsByCategories'))?.query;
  expect(await lastQuery()).toMatchObject({
    'categories[0]': 'Transferencias Salientes',
    'categories[1]': 'Transferencias Entrantes',
    'categories[2]': 'Retiro de dinero',
  });
  await bank.fault({ path: 'api/v1/account/*/movementsTotalizerByCategory', fields: { expenses: -7 } });
  await swipe(page, movements.getByText('Extracción en cajero').first(), { y: 200 });
  await expect(page.getByTestId('AdiSubtotal')).toContainText('$ 7,00');

  await page.getByRole('button', { name: 'Compras' }).click();
  await page.getByRole('button', { name: 'Pagos y recargas' }).click();
  await expect.poll(async () => Number((await lastQuery())?.pageNumber)).toBeGreaterThan(1); // they don't fit on one

  await page.getByRole('button', { name: 'Mes anterior' }).click();
  await expect(page.getByTestId('AdiSubtotal')).toBeHidden();
  await expect(movements.getByText('Carga SUBE').first()).toBeVisible();
});

test('an account statement opens as the PDF of its month', async ({ page, bank }) => {
  const year = new Date().getFullYear() + 1;
  await bank.clock(new Date(`${year}-04-10T12:00:00-03:00`));
  await page.goto('/');
  await logIn(page);
  await inFront(page.getByText('Más', { exact: true })).click();
  await page.getByText('Ver resúmenes').click();
  const end = page.getByText(`31/03/${year % 100}`);
  await expect(end).toBeVisible();
  await expectAccessible(page);
  await end.click();
  await expect(page.getByText(`Resumen.31.03.${year}.pdf`)).toBeVisible();
});
