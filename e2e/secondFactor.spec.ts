import { expect, test } from './fixtures.ts';
import { logIn } from './logIn.ts';

test('a new alias needs the code from the e-mail, whole and right', async ({ page, bank }) => {
  const isAliasKnown = async () => {
    const changes = await bank.requests('api/v1/alias');
    return changes.some(({ method, status }) => method !== 'GET' && status === 200);
  };
  await page.goto('/');
  await logIn(page);

  async function changeAlias() {
    await page.getByRole('button', { name: 'Más' }).first().click();
    await page.getByTestId('MoreActionsButton.changeAlias').click();
    await page.getByTestId('ChangeAliasModal.input').fill('lucia.nueva');
    await page.getByTestId('ChangeAliasModal.accept').click();
    await page.getByRole('button', { name: 'Enviar código' }).click();
    await expect(code).toBeFocused();
  }
  const code = page.getByTestId('SecondFactorModal.input');
  const confirm = page.getByTestId('SecondFactorModal.confirmButton');

  await changeAlias();
  await code.fill('1234567');
  await expect(confirm).toBeDisabled();
  await code.fill('00000000');
  await confirm.click();
  await expect(page.getByRole('alert')).toContainText('Error');
  expect(await isAliasKnown()).toBe(false);
  await page.getByRole('alert').getByRole('button').click();

  await changeAlias();
  const sent = await bank.code();
  await code.fill(`${sent.slice(0, 4)}-${sent.slice(4)} `);
  await confirm.click();
  await expect(page.getByRole('alert')).toContainText('Información');
  expect(await isAliasKnown()).toBe(true);
});
