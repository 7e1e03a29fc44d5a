import { expect, test } from './fixtures.ts';

test('a friend’s link still counts if the bank can’t be asked about it at first', async ({ page, bank }) => {
  const openTab = () => page.getByTestId('RootScreen.createAccount').click();
  await bank.fault({ path: 'api/v1/flows-status/status', status: 500, times: 99 });
  await page.goto('/referrals?code=CLI456');
  await openTab();
  await expect(page.getByTestId('PreOB.email')).toBeVisible();
  await expect
    .poll(() => bank.requests('api/v1/flows-status/status'))
    .toContainEqual(expect.objectContaining({ body: expect.objectContaining({ flowType: 'referrals' }) }));
  await bank.heal();
  await bank.fault({ path: 'api/v1/validate/referral-code', status: 500 });
  await page.getByRole('tab').first().click();
  await openTab();
  await expect(page.getByText('Ocurrió un error', { exact: true })).toBeVisible();

  await page.getByTestId('PreOB.email').fill('ana.paz@correo.example');
  await page.getByTestId('PreOB.sendEmail').click();
  await expect(page.getByText('Revisá tu e-mail')).toBeVisible();
  const brought = (await bank.requests()).filter(({ path }) => path.endsWith('/referred-code'));
  expect(brought).toMatchObject([{ status: 200, body: { code: 'CLI456' } }]);
});
