import { seeing } from './camera/film.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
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

test('the arrow waits until a card has left the wallet, and a sign-in that fails late changes nothing', async ({
  page,
  bank,
}) => {
  const cards = page.getByRole('button', { name: 'Tarjetas vinculadas' });
  await page.goto('/');
  await logIn(page);
  const letFail = await holdBack(page, /modo\/user/, { status: 500 });
  const asked = page.waitForRequest(/modo\/user/);
  await page.getByRole('button', { name: 'Escanear QR' }).click();
  await asked;
  await page.goBack();
  await page.getByRole('button', { name: 'Escanear QR' }).click();
  await expect(cards).toBeVisible();
  const failed = page.waitForResponse(/modo\/user/);
  letFail();
  await (await failed).finished();
  await bank.fault({ path: 'api/v1/cards/active-cards', delayMs: 600_000, times: 9 });
  await cards.click();
  const card = page.getByRole('switch', { name: /Crédito/ });
  await card.click();
  expect(await bank.requests('api/v1/modo/user')).toHaveLength(1); // no other sign-in was needed

  const letGo = await holdBack(page, /card\/delete/);
  const sent = page.waitForRequest(/card\/delete/);
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await sent;
  await page.getByTestId('Header.back').last().click();
  letGo();
  await expect(page.getByText('Datos actualizados correctamente')).toBeVisible();
  await expect(page.getByText('Datos actualizados correctamente')).toBeHidden();
  await page.getByTestId('Header.back').last().click();
  await expect(cards).toBeVisible();
  await page.goBack();
  await expect(inFront(page.getByTestId('AccountScreen'))).toBeVisible();
});
