import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openCard } from './openCard.ts';

test('promotions can be filtered by card tier, and each lists its cards and shops', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByTestId('CardPromosList.buttonShowAll').click();
  await expect(page.getByRole('radio', { name: 'Gold' })).toBeChecked();
  const promotions = inFront(page.getByTestId('PromotionListItem'));
  await expect(promotions.filter({ hasText: '30%' })).toBeVisible();
  await page.getByRole('radio', { name: 'Classic' }).click();
  await expect(promotions.filter({ hasText: '30%' })).toBeHidden();
  await page.getByRole('radio', { name: 'Platinum' }).click();
  await promotions.filter({ hasText: '12' }).click();
  await expect(page.getByText('Aerolínea del Sur', { exact: true })).toBeVisible();
  await expect(page.getByRole('listitem')).toHaveText(['Platinum', 'Zafir']);
  await expectAccessible(page);
  const shops = 'https://promociones.lumonet.example/105';
  await page.context().route(shops, (route) => route.fulfill({ body: 'Los comercios' }));
  const [opened] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Dónde utilizar el beneficio' }).click(),
  ]);
  await opened.waitForURL(shops);
});

test('one card’s promotions are shown though those of the other fail to load', async ({ page, bank }) => {
  await openCard(page, 'cliente');
  await bank.fault({ path: 'api/v1/debit-cards/promotions', status: 500 });
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByTestId('CreditCardMenu.buttonAction.promos').click();
  const promotions = inFront(page.getByTestId('PromotionListItem'));
  await expect(promotions.first()).toBeVisible();
  await page.getByRole('tab', { name: 'Tarjeta de Débito' }).click();
  await page.getByText('Reintentar').click();
  await expect(promotions.filter({ hasText: '2x1' })).toBeVisible();
});
