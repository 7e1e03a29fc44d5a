import { seeing } from './camera/film.ts';
import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

const noCode = '<svg viewBox="0 0 4 3"><rect width="4" height="3" fill="#fff" /></svg>';
test.use(seeing({ width: 1280, height: 960 }, async () => [noCode]));

test('a card leaves the wallet and comes back, though the answers get lost', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Escanear QR' }).click();
  await page.getByRole('button', { name: 'Tarjetas vinculadas' }).click();
  const card = page.getByRole('switch', { name: /Crédito/ });
  await expect(card).toBeChecked();
  for (const [path, isLinked] of [
    ['delete', false],
    ['activate', true],
  ] as const) {
    await bank.fault({ path: `api/v1/modo/card/${path}`, drop: true, carriedOut: true });
    await card.click();
    await page.getByRole('button', { name: 'Aceptar' }).click();
    await expect(page.getByText('Datos actualizados correctamente')).toBeVisible();
    await expect(page.getByText('Datos actualizados correctamente')).toBeHidden();
    await expect(card).toBeChecked({ checked: isLinked });
  }
});
