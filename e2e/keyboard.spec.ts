import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

test('a keyboard opens a link, goes on from the title of the new page, and returns to where it was', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page);
  const link = inFront(page.getByRole('link', { name: 'Movimientos' }));
  await link.press('Enter');
  await expect(page.getByRole('heading', { name: 'Pesos' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Filtrar' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Volver' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(link).toBeFocused();
});

test('what a sheet opens has the keyboard, too', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  const more = inFront(page.getByRole('button', { name: 'Más' }));
  await more.press('Enter');
  await page.getByRole('button', { name: 'Ver resúmenes' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Resúmenes' })).toBeFocused();
  await page.goBack();
  await expect(more).toBeFocused();
});

test('under another tab nothing of the home takes the keyboard', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('tab', { name: 'Mis tarjetas' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Mis tarjetas' })).toBeVisible();
  const link = page.getByTestId('movements').first();
  await link.focus();
  await expect(link).not.toBeFocused();
});
