import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { openTransfers } from './openTransfers.ts';

// Shows scrollbars, as desktop browsers do. The other journeys run without them.
test.use({
  viewport: { width: 1280, height: 800 },
  isMobile: false,
  hasTouch: false,
  launchOptions: [
    ({ launchOptions }, use) => use({ ...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] }),
    { scope: 'worker' },
  ],
});

test('an amount can be corrected in its middle by keyboard, and the result of the transfer doesn’t move', async ({
  page,
  bank,
}) => {
  await openTransfers(page);
  await page
    .getByRole('button', { name: /^Repetir/ })
    .first()
    .click();
  const amount = page.getByTestId('TransferScreen.inputAmount');
  await expect(amount).toBeFocused();
  await amount.fill('105');
  for (const key of ['ArrowLeft', ',', 'x', '2', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByText('10,25').last()).toBeVisible();
  await page.getByTestId('TransferScreen.buttonSwipeConfirm').click();
  await page.getByRole('button', { name: 'Enviar código' }).click();
  await expect(page.getByTestId('SecondFactorModal.input')).toBeFocused();
  await page.keyboard.type(await bank.code());
  await page.keyboard.press('Enter');

  const finish = page.getByTestId('TransferFooter.doneButton');
  await expect(finish).toBeVisible();
  await expect(page.getByRole('img', { name: '10,25 pesos' })).toBeVisible();
  await page.waitForTimeout(1000); // the card's animation has ended
  const places = new Set<number | undefined>();
  for (let times = 0; times < 10; times += 1) {
    places.add((await finish.boundingBox())?.y);
    await page.waitForTimeout(50);
  }
  expect(places.size).toBe(1);
});

test('dragging the banners with a mouse opens none, and a double click selects no text', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  const { x = 0, y = 0 } = (await page.getByText('Mi dinero').boundingBox()) ?? {}; // a partly visible banner
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 250, y, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('Mi dinero')).toBeInViewport({ ratio: 1 });
  await page.getByText('Cotizaciones').dblclick();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
});

test('a window that gets lower while a sheet is open still shows the tab bar afterwards', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Más' }).first().click();
  for (const height of [700, 500]) await page.setViewportSize({ width: 1280, height });
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Transferir' })).toBeInViewport({ ratio: 1 });
});
