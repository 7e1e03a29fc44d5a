import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { wordsOf } from './wordsOf.ts';

const PAYMENT = 'api/v1/service-payments/banks_payments';
const number = (page: Page) => page.getByTestId('InputServiceIdentificationScreen.inputNumber');
const goOn = (page: Page) => page.getByTestId('InputServiceIdentificationScreen.buttonContinue');
const amount = (page: Page) => page.getByTestId('PaymentScreenFinalMoneyInput');

async function openPayments(page: Page, username?: string) {
  await page.goto('/');
  await logIn(page, username);
  await page.getByRole('button', { name: 'Servicios', exact: true }).click();
}

/** Finds a company, up to the field for the customer's number. */
async function choose(page: Page, company: string) {
  await page.getByTestId('OpenSearchBox').click();
  await page.getByTestId('ServiceSearchBox').fill(company);
  await page.getByRole('button', { name: company }).last().click();
}

/** Confirms with a code and a double tap. */
async function confirm(page: Page, bank: PracticeBank, customer?: string) {
  await page.getByTestId('ConfirmPaymentScreen.buttonConfirm').click();
  await confirmByCode(page, bank, customer);
}

for (const isBankFailing of [false, true]) {
  const rest = isBankFailing ? 'when the accounts fail afterwards' : 'and lowers the balance by just that';
  test(`a bill is paid once and leaves the list, ${rest}`, async ({ page, bank }) => {
    await openPayments(page);
    await page.getByRole('button', { name: /Eléctrica Jacarandá \$ 18\.327,40/ }).click();
    if (isBankFailing) await bank.fault({ path: 'api/v1/account/products', status: 500, times: 9 });
    await confirm(page, bank);

    await expect(page.getByText('¡Pagaste!')).toBeVisible();
    expect(await bank.requests(PAYMENT)).toMatchObject([
      {
        status: 200,
        body: {
          client: { consumer_id: 'LUMO', document_number: '30123456' },
          invoice: { amount: 18_327.4, customer_id: '1002384417', manually_added: false },
          payment: { account: { number: '0123456', currency: 'ARS' } },
        },
      },
    ]);
    const download = page.waitForEvent('download');
    await page.getByTestId('TransferFooter.shareDidi').click();
    expect(await wordsOf(await download)).toEqual(
      expect.arrayContaining(['$ 18.327,40', 'Eléctrica Jacarandá', '1002384417']),
    );

    await page.getByTestId('TransferFooter.doneButton').click();
    await expect(page.getByRole('button', { name: /Gas Los Teros \$ 21/ })).toBeVisible();
    await expectAccessible(page);
    await expect(page.getByText('$ 18.327,40')).toBeHidden();
    await page.getByRole('tab', { name: 'Historial de pagos' }).click();
    await page.getByRole('button', { name: /\$18\.327,40/ }).click();
    await expect(page.getByRole('dialog').getByText(/\.pdf$/)).toBeVisible();
    await page.keyboard.press('Escape');
    if (isBankFailing) return;
    await page.getByTestId('Header.back').last().click();
    await expect(page.getByText('826.993,35')).toBeVisible(); // 845.320,75 less 18.327,40
  });
}

test('a bill payment whose answer gets lost shows as done with its receipt, and is sent once', async ({
  page,
  bank,
}) => {
  await openPayments(page);
  await choose(page, 'Telefonía del Valle');
  await number(page).fill('1145670000');
  await goOn(page).click();
  await amount(page).fill('1500,50');
  await page.getByTestId('InputPaymentAmountScreen.buttonContinue').click();
  await page.getByRole('checkbox', { name: /Mis servicios/ }).click();
  await bank.fault({ method: 'POST', path: PAYMENT, drop: true, carriedOut: true });
  await confirm(page, bank);

  await expect(page.getByText('¡Pagaste!')).toBeVisible();
  expect(await bank.requests(PAYMENT)).toHaveLength(1);
  const download = page.waitForEvent('download');
  await page.getByTestId('TransferFooter.shareDidi').click();
  expect(await wordsOf(await download)).toContain('$ 1.500,50');
  await page.getByTestId('TransferFooter.doneButton').click();
  await expect(page.getByRole('button', { name: /Telefonía del Valle 1145670000/ })).toBeVisible();
});

test('a bill counts as paid only once the payment network has numbered the payment', async ({
  page,
  bank,
}) => {
  await openPayments(page);
  await page.getByRole('button', { name: /Eléctrica Jacarandá \$ 18\.327,40/ }).click();
  await bank.fault({ method: 'POST', path: PAYMENT, status: 200, body: {} });
  await confirm(page, bank);
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 40_000 });
});

test('a refused bill payment shows the payment network’s reason, and can be made though an account was closed', async ({
  page,
  bank,
}) => {
  // What this browser remembers of the customer's earlier account.
  await page.addInitScript(() => {
    if (!localStorage.getItem('26543219-DNI'))
      localStorage.setItem('26543219-DNI', '{"number":"1","type":"CA"}');
  });
  await openPayments(page, 'justo');
  await choose(page, 'Eléctrica Jacarandá');
  await number(page).fill('12-34');
  await goOn(page).click();
  await expect(page.getByText(/La identificación ingresada es incorrecta/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(number(page)).toHaveValue('12-34');

  await number(page).fill('1234'); // nothing is due, so the customer types the amount
  await goOn(page).click();
  const next = page.getByTestId('InputPaymentAmountScreen.buttonContinue');
  await amount(page).fill('12500,01');
  await expect(page.getByText('Saldo insuficiente')).toBeVisible();
  await expect(next).toBeDisabled();
  await amount(page).fill('12500');
  await next.click();
  await bank.fault({ method: 'POST', path: PAYMENT, status: 409, body: { code: 'B75' } });
  await confirm(page, bank, 'justo');
  await expect(page.getByText(/Ya realizaste un pago para este servicio/)).toBeVisible();
  await page.keyboard.press('Escape');
  for (const [code, reason] of [
    ['INVALID_TOKEN', 'No se pudo validar el código'],
    ['PAYMENT_EXCEED_LIMIT', 'Se excedió el límite de pagos diario'],
    [undefined, 'Intentá de nuevo más tarde.'], // the bank itself refuses the closed account
  ] as const) {
    if (code) await bank.fault({ method: 'POST', path: PAYMENT, status: 409, body: { code } });
    await page.getByTestId('ConfirmPaymentScreen.buttonConfirm').click(); // needs no code: the phone is secure by now
    await expect(page.getByText(reason)).toBeVisible();
    await page.keyboard.press('Escape');
  }
  await page.getByTestId('ConfirmPaymentScreen.buttonConfirm').click();
  await expect(page.getByText('¡Pagaste!')).toBeVisible();
});

test('customers type the amount if a company sends no bill, and choose if it sends several', async ({
  page,
  bank,
}) => {
  await bank.fault({
    path: 'api/v1/service-payments/categories-companies',
    times: 9,
    fields: { currency_codes: null },
  });
  await openPayments(page);
  await choose(page, 'Fibra Calandria');
  await number(page).fill('8'.repeat(23)); // pasted: its first digits may be the number of somebody else
  await expect(page.getByText(/La identificación ingresada es incorrecta/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(number(page)).toHaveValue('');
  await number(page).fill('88120444');
  await goOn(page).click();
  await amount(page).fill('900');
  await expect(page.getByTestId('InputPaymentAmountScreen.buttonContinue')).toBeEnabled();
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('Header.back').last().click();
  await page.getByTestId('ServiceSearchBox').fill('ombú');
  await page.getByRole('button', { name: 'Aguas del Ombú' }).last().click();
  await number(page).fill('004711830');
  await goOn(page).click();
  await expect(page.getByRole('button', { name: /Monto en la factura/ })).toHaveCount(2);
});

test('a saved service leads to its bills, even to one that has just come, and else to a payment in advance', async ({
  page,
  bank,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const confirmation = page.getByTestId('ConfirmPaymentScreen.buttonConfirm');
  await openPayments(page);
  await press(/Eléctrica Jacarandá 1002384417/);
  await press('Pagar');
  await expect(page.getByTestId('ConfirmScreen').getByText(/18\.327,40/)).toBeVisible();
  await expect(confirmation).toBeEnabled();
  await page.goBack();
  await press(/Seguros El Aromo/);
  await expect(page.getByText(/Estás al día con tus servicios/)).toBeVisible();
  await page.keyboard.press('Escape');

  const invoices = 'api/v1/service-payments/invoices-details';
  for (const [unpayable, reason] of [
    [{ amount: 50, currency: 'USD' }, 'Desde la app solo podés pagar facturas en pesos.'],
    [{ currency: 'ARS' }, 'La empresa todavía no informó el monto de esta factura.'],
  ] as const) {
    const bill = { invoice_id: '7', client_id: '004711822', ...unpayable };
    await bank.fault({ path: invoices, status: 200, body: { invoices: [bill] } });
    await press(/Aguas del Ombú/);
    await press('Adelantar pago');
    await expect(page.getByText(reason)).toBeVisible();
    await expect(confirmation).toBeDisabled();
    await page.goBack();
  }
  await press(/Aguas del Ombú/);
  await press('Adelantar pago');
  await expect(page.getByTestId('InputPaymentAmountScreen')).toBeVisible();

  await page.goBack();
  const answer = await holdBack(page, /invoices-details/);
  await press(/Aguas del Ombú/);
  await press('Adelantar pago');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack(); // customers needn't wait for a slow answer
  await expect(inFront(page.getByTestId('AccountPage.ARS'))).toBeVisible();
  answer();
  await expect.poll(() => bank.requests(invoices)).toHaveLength(4);
  await expect(page.getByTestId('InputPaymentAmountScreen')).toBeHidden();
});

test('a service can be saved without paying it, and deleted though the answer gets lost', async ({
  page,
  bank,
}) => {
  await openPayments(page, 'amigo');
  await expect(page.getByText('¡Pagá tu primer servicio!')).toBeVisible();
  await choose(page, 'Eléctrica Jacarandá');
  await number(page).fill('1002384425');
  await page.getByRole('switch', { name: 'Sólo lo quiero agregar' }).click();
  await goOn(page).click();
  await expect(page.getByText('¡Eléctrica Jacarandá fue agregado a tus servicios!')).toBeVisible();
  await page.getByTestId('TransferFooter.doneButton').click();
  await expect(page.getByRole('button', { name: /\$ 12\.750,90/ })).toBeVisible();

  await page.getByRole('button', { name: /Eléctrica Jacarandá 1002384425/ }).click();
  await bank.fault({ path: 'api/v1/service-payments/subscriptions', drop: true, carriedOut: true });
  await page.getByRole('button', { name: 'Eliminar servicio' }).click();
  await expect(page.getByText('¡Pagá tu primer servicio!')).toBeVisible();
});

test('a bill can be paid though the payment network sends no services, and little about the company', async ({
  page,
  bank,
}) => {
  const fields = { accessions: null, category: null, currency_codes: null, identification: null };
  await bank.fault({ path: 'api/v1/service-payments/debts-details', times: 99, fields });
  await openPayments(page);
  const bill = page.getByRole('button', { name: /Eléctrica Jacarandá \$ 18\.327,40/ });
  await expect(bill).toBeVisible();
  await expect(page.getByText('Todos mis servicios')).toBeHidden();
  await bill.click();
  await confirm(page, bank);
  await expect(page.getByText('¡Pagaste!')).toBeVisible();
});

test('a lost payment is found among others, and each is listed, though the bank leaves out their numbers', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/payment/history', times: 99, fields: { transactionNumber: null } });
  await openPayments(page);
  await page.getByRole('button', { name: /Eléctrica Jacarandá \$ 18\.327,40/ }).click();
  await bank.fault({ method: 'POST', path: PAYMENT, drop: true, carriedOut: true });
  await confirm(page, bank);
  await expect(page.getByText('¡Pagaste!')).toBeVisible();
  await page.getByTestId('TransferFooter.doneButton').click();
  await page.getByRole('tab', { name: 'Historial de pagos' }).click();
  await expect(page.getByRole('button', { name: /\$18\.327,40/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /Fibra Calandria/ }).nth(1)).toBeVisible();
});
