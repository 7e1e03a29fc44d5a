import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';
import { openTransfers } from './openTransfers.ts';

// People see the scrollbars that other journeys do without.
test.use({
  viewport: { width: 1280, height: 800 },
  isMobile: false,
  hasTouch: false,
  launchOptions: [
    ({ launchOptions }, use) => use({ ...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] }),
    { scope: 'worker' },
  ],
});

test('a keyboard corrects an amount in its middle and confirms it, and the end of the transfer rests', async ({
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
  await page.keyboard.type(await bank.code());
  await page.keyboard.press('Enter');

  const finish = page.getByTestId('TransferFooter.doneButton');
  await expect(finish).toBeVisible();
  await expect(page.getByRole('img', { name: '10,25 pesos' })).toBeVisible();
  await page.waitForTimeout(1000); // the card has risen
  const places = new Set<number | undefined>();
  for (let times = 0; times < 10; times += 1) {
    places.add((await finish.boundingBox())?.y);
    await page.waitForTimeout(50);
  }
  expect(places.size).toBe(1);
});

test('a mouse moves the banners without opening one, and marks no word with a double click', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page);
  const { x = 0, y = 0 } = (await page.getByText('Mi dinero').boundingBox()) ?? {}; // peeks in
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 250, y, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('Mi dinero')).toBeInViewport({ ratio: 1 });
  await page.getByText('Cotizaciones').dblclick();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
});
