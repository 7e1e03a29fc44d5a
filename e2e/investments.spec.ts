import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { buyDollars, confirmOrder, openDollars, openInvestments } from './openInvestments.ts';

test('a customer opens an investment account, though the answer gets lost, and buys dollars without logging in again', async ({
  page,
  bank,
}) => {
  // The login's request is still pending when the product is pressed: the app must not send a second one.
  await bank.fault({ method: 'GET', path: 'api/v1/exchanges/dollar-mep/account', delayMs: 8000 });
  await openInvestments(page, 'amigo');
  await page.getByTestId('blueDollar').click();
  const create = page.getByTestId('CreateInvestmentsAccount.buttonCreate');
  await expect(create).toBeDisabled();
  await page.getByTestId('CreateInvestmentsAccount.terms').click();
  const path = 'api/v1/exchanges/dollar-mep/account';
  await bank.fault({ method: 'POST', path, drop: true, carriedOut: true });
  await create.dblclick();
  await expect(page.getByText('Creaste tu cuenta con éxito')).toBeVisible();
  expect(await bank.requests(path)).toMatchObject([
    { method: 'GET' },
    { method: 'GET' },
    { method: 'POST', body: { creditAccount: { currency: 'USD' }, debitAccount: { currency: 'ARS' } } },
    { method: 'GET' },
  ]);

  await page.getByRole('button', { name: 'Finalizar' }).click();
  await page.getByRole('button', { name: 'Inversiones', exact: true }).first().click();
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('AutomaticAccreditationLegalModal.later').click();
  await buyDollars(page, 'immediate', '20');
  await confirmOrder(page, bank, 'amigo');
  await expect(page.getByText('Tu compra está siendo procesada')).toBeVisible();
});

test('an investment account that opens later isn’t shown as a failure', async ({ page, bank }) => {
  await bank.turn('investmentAccountLater');
  const path = 'api/v1/exchanges/dollar-mep/account';
  const body = { code: 'DOLLAR_MEP_SUBACCOUNT_CREATION_FAILED' };
  await bank.fault({ method: 'POST', path, status: 500, body }); // what the code says counts, whatever the status
  await openInvestments(page, 'amigo');
  for (const _ of ['500', '409']) {
    await page.getByTestId('blueDollar').click();
    await page.getByTestId('CreateInvestmentsAccount.terms').click();
    await page.getByTestId('CreateInvestmentsAccount.buttonCreate').click();
    await expect(page.getByText('Ya recibimos tu solicitud para crear tu cuenta inversión')).toBeVisible();
    await page.getByRole('button', { name: 'Aceptar' }).click();
    await expect(page.getByTestId('blueDollar')).toBeVisible();
  }

  // Meanwhile the bank has opened it, and refuses to open another one.
  await page.getByTestId('blueDollar').click();
  await page.getByTestId('CreateInvestmentsAccount.terms').click();
  await bank.fault({ method: 'POST', path, status: 409, body: { code: 'ALREADY_EXISTS' } });
  await bank.fault({ method: 'GET', path, times: 9, status: 200, body: { accountNumber: '7000001' } });
  await page.getByTestId('CreateInvestmentsAccount.buttonCreate').click();
  await expect(page.getByText('Creaste tu cuenta con éxito')).toBeVisible();
});

test('a customer who loses the right to invest can’t buy dollars any more', async ({ page, bank }) => {
  await openDollars(page);
  await buyDollars(page, 'immediate', '50');
  await bank.turn('investingWithdrawn');
  await confirmOrder(page, bank);
  await expect(page.getByText('Hubo un problema')).toBeVisible();
  expect(await bank.requests('api/v1/investments/dolar-mep/buy-dollars')).toMatchObject([{ status: 403 }]);

  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByTestId('Header.back').last().click();
  await expect(page.getByTestId('yellowCardAlert')).toContainText('No podés operar dólar MEP');
  await page.getByTestId('blueDollar').click(); // the customer can still see their dollars
  await page.getByTestId('buyButton').click();
  await expect(inFront(page.getByTestId('yellowCardAlert'))).toBeVisible();
});

test('answers of the investor test can be changed by going back, and each counts once', async ({
  page,
  bank,
}) => {
  await bank.fault({ method: 'GET', path: 'api/v1/exchanges/dollar-mep/account', status: 500 });
  await openInvestments(page, 'euros');
  await bank.fault({ path: 'api/v1/requisites-forms/InvestorTest', status: 500 });
  await page.getByRole('button', { name: 'Ir al test' }).click();
  await page.getByText('Reintentar').click();
  const option = page.getByTestId('InvestorTestOptionItem');
  const [next, back] = [
    page.getByTestId('InvestorTestPager.next'),
    page.getByTestId('InvestorTestPager.back'),
  ];
  await expect(next).toBeDisabled();
  await option.nth(0).click();
  await next.press('Enter');
  await expect(inFront(page.getByTestId('Header.title'))).toBeFocused(); // not lost with the button, which is disabled now
  await option.nth(0).click();
  await inFront(page.getByTestId('Header.back')).click();
  await expect(option.nth(0)).toBeChecked();
  await option.nth(2).click();
  await next.click();
  await expect(option.nth(0)).toBeChecked();
  await option.nth(2).click();
  await next.click();
  for (let page = 3; page <= 5; page += 1) {
    await option.nth(2).click();
    await next.click();
  }
  // The login couldn't load the investment account, whose number has to be sent with the answers.
  await expect(page.getByText('El servicio no está disponible')).toBeVisible();
  await page.keyboard.press('Escape');
  await back.click();
  await next.dblclick();
  await expect(page.getByTestId('InvestorTestPager.page')).toHaveText('Pregunta 5 de 5');
  await next.click();
  await page.getByTestId('InvestorProfileProcessingScreen.terms').click();
  await page.getByRole('button', { name: 'Ver resultados' }).click();
  await expect(page.getByText('perfil aventurero')).toBeVisible();
  const [saved] = await bank.requests('api/v1/investor/test');
  expect(saved).toMatchObject({
    query: { accountNumber: '' },
    body: { formResponse: { questions: [1, 2, 3, 4, 5].map((id) => ({ id, option: { id: 3 } })) } },
  });
  await page.getByRole('button', { name: 'Volver', exact: true }).click();
  await expect(page.getByTestId('InvestorProfileCard')).toContainText('aventurero');

  // Leaving the repeated test leads back to the page that offered it.
  await page.getByTestId('InvestorProfileCard').click();
  await page.getByRole('button', { name: 'Repetir test' }).click();
  await page.getByRole('button', { name: 'Actualizar' }).click();
  await back.click();
  await expect(page.getByRole('button', { name: 'Actualizar' })).toBeVisible();
});
