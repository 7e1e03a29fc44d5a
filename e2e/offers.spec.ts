import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('a customer shares their referral code', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await inFront(page.getByRole('button', { name: 'Tu perfil' })).click();
  await page.getByTestId('ReferralsRow').click();
  await expect(page.getByText('CLI456')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Compartir' }).click();
  const shared = () => page.evaluate(() => navigator.clipboard.readText());
  await expect.poll(shared).toMatch(/ganamos los dos! CLI456 https?:\/\/\S+$/);
  await expect(page.getByRole('button', { name: 'Compartir' })).toBeEnabled();
});

test('event tickets reserved for a customer are paid on the seller’s page', async ({ page, context }) => {
  await context.route('https://entradas.example/**', (route) => route.fulfill({ body: 'Entradas' }));
  await page.goto('/');
  await logIn(page, 'amigo');
  await page.getByText('Tus entradas de Los Faroles').click();
  await expect(page.getByText('$ 96.000,00')).toBeVisible();
  await page.getByRole('button', { name: 'Pagar en EntradaUno' }).click();
  const seller = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Ir a EntradaUno' }).click();
  await expect((await seller).getByText('Entradas')).toBeVisible();
  await inFront(page.getByText('Volver', { exact: true })).click();
  await expect(page.getByText('Estás por salir de lumo')).toBeHidden();
});

test('a student asks for the card of the partner university', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'oferta');
  await page.getByText('Pedí tu tarjeta de crédito').click();
  await page.getByRole('button', { name: 'Pedila' }).click();
  await expect(page.getByTestId('BenefitsCreditCardScreen')).toBeVisible();
});

test('one page lists further products, and leads to each of them', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await inFront(page.getByRole('button', { name: 'Más', exact: true })).click();
  await page.getByTestId('MoreActionsButton.explore').click();
  await expect(page.getByTestId('LoanWidget')).toBeVisible();
  await page.getByRole('button', { name: 'Plazo Fijo UVA' }).click();
  await expect(page.getByTestId('FixedTermsUvaScreen')).toBeVisible();
  await bank.flow('loans', false); // meanwhile, the bank closes the loans
  await page.getByTestId('Header.back').last().click();
  await expect(page.getByTestId('LoanWidget')).toBeHidden();
  await inFront(page.getByRole('button', { name: 'SUBE' })).click();
  await expect(page.getByTestId('SubeScreen')).toBeVisible();
});
