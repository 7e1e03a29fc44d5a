import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { inApp } from './inApp.ts';
import { inFront } from './inFront.ts';
import { fillLogin, logIn } from './logIn.ts';
import { setOffline } from './setOffline.ts';

const openLoans = (page: Page) =>
  inFront(page.getByRole('button', { name: 'Préstamos', exact: true }))
    .first()
    .click();

/** Accepts the terms, and enters one code from an e-mail and another from a text message. */
async function confirmByBothCodes(page: Page, bank: PracticeBank, customer?: string) {
  await page.getByTestId('LoanConfirmScreen.termAndCondCheckBox').click();
  await page.getByTestId('LoanConfirmScreen.buttonContinue').click();
  await page.getByTestId('LoanBottomModal.buttonContinue').click();
  await page.getByTestId('SecondFactorModal.input').fill(await bank.code('EMAIL', customer));
  await page.getByTestId('LoanEmailValidationScreen.buttonContinue').click();
  await page.getByTestId('CodeVerificator.input').fill(await bank.code('SMS', customer));
  await page.getByTestId('LoanSmsValidationScreen.buttonContinue').click();
}

test('a loan is credited on the terms shown, and an installment paid early', async ({ page, bank }) => {
  await page.goto('/');
  await logIn(page);
  await openLoans(page);
  await bank.fault({ path: 'api/v1/loan/bounds', status: 500 });
  await page.getByTestId('LoansInfoScreen.simulate').click();
  await expect(page.getByText('Intentá de nuevo más tarde')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByText('Reintentar').click();
  await page.getByTestId('LoanCreateScreen.dues.12').click();
  await expect(page.getByTestId('LoanCreateScreen.amount')).toContainText('$1.250.000,00'); // the highest amount for twelve installments
  await page.getByTestId('LoanCreateScreen.amount').click();
  await page.getByTestId('LoanAmountModal.amount').fill('1250001');
  await expect(page.getByText('es de $1.250.000,00')).toBeVisible();
  await expect(page.getByTestId('LoanAmountModal.buttonContinue')).toBeDisabled();
  await page.getByTestId('LoanAmountModal.amount').fill('300000');

  // The simulation fails: the terms of the previous amount must not be confirmed.
  await bank.fault({ path: 'api/v1/loan/simulate', status: 500 });
  await page.getByTestId('LoanAmountModal.buttonContinue').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('$153.210,21')).toBeVisible();
  await page.getByTestId('LoanCreateScreen.buttonContinue').click();
  await expect(page.getByText('$36.770,45')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('LoanCreateScreen.buttonContinue').click();
  await page.getByRole('button', { name: 'Viaje' }).click();
  await confirmByBothCodes(page, bank);
  await expect(page.getByText('$300.000,00 en 12 cuotas')).toBeVisible();
  await page.getByTestId('CustomDoneScreen.ok').click();
  await expect(page.getByText('1.141.720,75')).toBeAttached(); // 845.320,75 plus the loan less its stamp tax

  await openLoans(page);
  await page.getByTestId('LoanDueItem.1').click();
  await page.getByTestId('LoanDueItem.buttonPay').click();
  await page.getByTestId('LoanPaymentScreen.buttonPayPartial').click();
  await expect(page.getByText('1 / 12')).toBeVisible();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  await confirmByCode(page, bank);
  await expect(page.getByText('Pagaste $36.770,45')).toBeVisible();
  await page.getByTestId('CustomDoneScreen.ok').click();
  await openLoans(page);
  await expect(page.getByTestId(/^LoanProgressCard/)).toContainText('$36.770,45');
  await expect(page.getByTestId('LoanDueItem.2')).toBeVisible();
  await expectAccessible(page);
  const paid = (await bank.requests('api/v1/loan/pay')).map(({ status }) => status);
  expect(paid).toEqual([200]);
});

test('an overdue loan installment is marked, and is the next one to pay', async ({ page, bank }) => {
  await bank.clock(new Date(Date.now() + 150 * 86_400_000));
  await bank.fault({ path: 'api/v1/loan', times: 99, fields: { canceledLoans: null, payedAmount: null } });
  await page.goto('/');
  await logIn(page, 'prestamo');
  await openLoans(page);
  await expect(page.getByTestId('LoanDueItem.8')).toContainText('Impaga');
  await expect(page.getByRole('progressbar', { name: 'Pagaste' })).toHaveAttribute('aria-valuenow', '0');
  await expect(inFront(page.getByTestId(/^LoanProgressCard/))).toContainText('Pagaste-'); // not $0,00
  await page.getByTestId('LoanDueItem.9').click();
  await expect(page.getByText(/Débito en cuenta/)).toBeVisible();
  await expect(page.getByTestId('LoanDueItem.buttonPay')).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByTestId('LoanDueItem.8').click();
  await expect(page.getByTestId('LoanDueItem.buttonPay')).toHaveText('Pagar');
  const refreshed = page.waitForResponse(/\/loan\/\d+$/);
  await inApp(page, 'orderEnded', 'call', null, { isUnsure: false });
  await refreshed;
  await expectAccessible(page);
  await expect(page.getByTestId('LoanDueItem.buttonPay')).toBeVisible();
});

test('a debt can be refinanced, though the answer gets lost, and the next customer sees nothing of it', async ({
  page,
  bank,
}) => {
  const path = 'api/v1/refinancing/offer';
  const fields = { firstPaymentDate: null, totalAmountToPay: null };
  await bank.fault({ path, status: 500, next: { path, times: 99, fields } });
  await page.goto('/prestamos');
  await fillLogin(page, 'refinancia');
  await expect(page.getByText('Intentá de nuevo más tarde')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('$0,00')).toBeHidden();
  await page.getByText('Reintentar').click();
  await expect(page.getByText('Estás por refinanciar')).toBeVisible();
  await page.getByText('Ver mi préstamo actual').click();
  await expect(page.getByTestId('LoanDueItem.5')).toContainText('Impaga');
  await expect(page.getByTestId('LoanMainScreen.buttonApply')).toBeHidden();
  await page.goBack();
  await page.getByTestId('RefinancingOfferScreen.buttonContinue').click();
  await expect(page.getByTestId('LoanConfirmScreen')).toContainText('Total en 18 cuotas-'); // not $0,00

  // The bank refuses the token that it gave for the codes: the next press must get a new one.
  const order = { path: 'api/v1/refinancing' };
  const next = { ...order, drop: true, carriedOut: true };
  await bank.fault({ ...order, status: 422, body: { code: 'INVALID_TOKEN' }, next });
  await confirmByBothCodes(page, bank, 'refinancia');
  await expect(page.getByText(/^No se pudo validar el código/)).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await page.getByTestId('LoanSmsValidationScreen.buttonContinue').click();
  await expect(page.getByText('Refinanciaste con éxito')).toBeVisible();
  await expect(page.getByText(/Tu primer vencimiento es \d/)).toBeVisible(); // the date of the first installment
  expect(await bank.requests('api/v1/second-factor/phone-validation/finish')).toHaveLength(2);
  await page.getByTestId('CustomDoneScreen.ok').click();
  await openLoans(page);
  await expect(inFront(page.getByTestId(/^LoanProgressCard/))).toContainText('$0,00');
  await expect(page.getByText('Refinanciación')).toBeVisible();

  await page.goto('/prestamos');
  await fillLogin(page, 'saldado');
  await expect(page.getByTestId('LoanMainScreen.buttonApply')).toBeVisible();
  await page.getByRole('tab', { name: 'Finalizados' }).click();
  await expect(page.getByTestId(/^LoanProgressCard/)).toHaveCount(1);
});

test('a loan isn’t refinanced without valid codes from the e-mail and the phone', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/loan/user-metadata', times: 99, fields: { nextDueAmount: null } });
  await page.goto('/');
  await logIn(page, 'refinancia');
  await openLoans(page);
  await page.getByTestId('RefinancingOfferScreen.buttonContinue').click();
  await page.getByTestId('LoanConfirmScreen.termAndCondCheckBox').click();
  await page.getByTestId('LoanConfirmScreen.buttonContinue').click();
  await page.getByTestId('LoanBottomModal.buttonContinue').click();
  const code = await bank.code('EMAIL', 'refinancia');
  await page.getByTestId('SecondFactorModal.input').fill(code === '12345678' ? '87654321' : '12345678');
  await page.getByTestId('LoanEmailValidationScreen.buttonContinue').click();
  await expect(page.getByText('Hubo un problema con el código.')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('SecondFactorModal.input').fill(code);
  await setOffline(page, true);
  await page.getByTestId('LoanEmailValidationScreen.buttonContinue').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await setOffline(page, false);
  await page.keyboard.press('Escape');

  await bank.fault({ path: 'api/v1/second-factor/phone-validation/start', status: 422 });
  await page.getByTestId('LoanEmailValidationScreen.buttonContinue').click();
  await expect(page.getByTestId('LoanContactUsBottomModal.buttonContactMe')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('LoanSmsValidationScreen.buttonReSend')).toBeDisabled();
  await page.getByTestId('CodeVerificator.input').fill('0000');
  await page.getByTestId('LoanSmsValidationScreen.buttonContinue').click();
  await expect(
    page.getByText('Revisá haber ingresado correctamente el código enviado a tu celular.'),
  ).toBeVisible();
  expect(await bank.requests('api/v1/refinancing')).toEqual([]);
});
