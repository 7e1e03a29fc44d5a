import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { fillLogin } from './logIn.ts';
import { openCard } from './openCard.ts';
import { openTransfers } from './openTransfers.ts';

const timesTaken = async (bank: PracticeBank, path: string) =>
  (await bank.requests(path, 'POST')).filter(({ status }) => status === 200).length;

test('a failed scheduled transfer that was made on one device is only repeated on another after a question', async ({
  page: phone,
  browser,
  bank,
}) => {
  const browserTab = await (await browser.newContext()).newPage();
  const openPending = async (page: Page) => {
    await page.getByRole('button', { name: /^Pendiente - Inmobiliaria Del Sur/ }).click();
    await page.getByRole('button', { name: 'Transferir ahora' }).click();
  };
  const confirm = (page: Page) => page.getByTestId('TransferScreen.buttonSwipeConfirm').click();
  const question = browserTab.getByText('ya no figura como pendiente');
  for (const page of [browserTab, phone]) {
    await openTransfers(page, 'agendada');
    await openPending(page);
    await confirm(page);
  }
  await confirmByCode(phone, bank, 'agendada');
  await expect(phone.getByText('¡Se realizó tu transferencia!')).toBeVisible();
  await expect.poll(() => timesTaken(bank, 'api/v1/programmable/transfer/pending/edit')).toBe(1);

  await confirmByCode(browserTab, bank, 'agendada');
  await expect(question).toBeVisible();
  await browserTab.getByRole('button', { name: 'Cancelar' }).click();
  await confirm(browserTab);
  await expect(question).toBeVisible();
  expect(await timesTaken(bank, 'api/v1/transfer')).toBe(1);
});

test('a card’s statement that was paid on one device is not offered as a debt on another', async ({
  page: phone,
  browser,
}) => {
  const browserTab = await (await browser.newContext()).newPage();
  const status = (page: Page) => page.getByTestId('PaymentStatusBox.status');
  const begin = (page: Page) => page.getByTestId('PaymentStatusBox.button').click();
  for (const page of [phone, browserTab]) await openCard(page, 'porvencer');
  await begin(phone);
  await phone.getByRole('button', { name: /Pago total/ }).click();
  await phone.getByTestId('PaymentCreditCardPayScreen.buttonConfirm').click();
  await expect(phone.getByText('¡Listo!')).toBeVisible();

  await expect(status(browserTab)).toHaveText('Pago disponible');
  await begin(browserTab);
  await expect(status(browserTab)).toHaveText('¡Pagaste el total!');
  await browserTab.getByRole('button', { name: /^Resumen Mes/ }).click();
  await begin(browserTab); // whoever wants to can pay the next statement ahead
  await browserTab.getByRole('dialog').getByRole('button', { name: 'Adelantar pago' }).click();
  await expect(browserTab.getByRole('button', { name: /Otro monto/ })).toBeVisible();
});

test('a scheduled transfer that was paused on one device stays so when another changes its amount', async ({
  page: phone,
  browser,
  bank,
}) => {
  const browserTab = await (await browser.newContext()).newPage();
  const list = (page: Page) => page.getByTestId('ScheduledTransfersSection').locator('..');
  const edit = (page: Page) => page.getByRole('button', { name: 'Editar: Paula Ferreyra' }).click();
  const save = async (page: Page) => {
    await page.getByRole('button', { name: 'Guardar cambios' }).click();
    await confirmByCode(page, bank, 'agendada');
    await page.getByTestId('ScheduledTransfersSection').click();
  };
  for (const page of [phone, browserTab]) {
    await openTransfers(page, 'agendada');
    await page.getByTestId('ScheduledTransfersSection').click();
  }
  await edit(phone);
  await phone.getByRole('switch', { name: 'Pausar transferencia programada' }).click();
  await phone.getByTestId('EditActionSheet.confirm').click();
  await save(phone);

  await edit(browserTab);
  await browserTab.getByRole('button', { name: 'Monto: $12.500,00' }).click();
  await browserTab.getByTestId('TransferScreen.inputAmount').fill('13000');
  await browserTab.getByTestId('TransferScreen.buttonContinue').click();
  await save(browserTab);
  await expect(list(browserTab)).toContainText(/Paula FerreyraPausada\$13\.000,00/);
});

test('a debt that was paid on one device while another showed its confirmation is only paid again after a question', async ({
  page: phone,
  browser,
  bank,
}) => {
  const browserTab = await (await browser.newContext()).newPage();
  const question = browserTab.getByText('el banco registró otro pago');
  const confirm = (page: Page) => page.getByRole('button', { name: 'Confirmar', exact: true }).click();

  for (const page of [phone, browserTab]) {
    await openCard(page, 'porvencer');
    await page.getByTestId('PaymentStatusBox.button').click();
    await page.getByRole('button', { name: /Pago mínimo/ }).click();
  }
  await confirm(phone);
  await expect(phone.getByText('¡Listo!')).toBeVisible();
  await confirm(browserTab);
  await expect(question).toBeVisible();
  await browserTab.getByRole('button', { name: 'Cancelar' }).click();
  expect((await bank.requests('', 'POST')).filter(({ path }) => path.endsWith('/payments'))).toHaveLength(1);
  await confirm(browserTab);
  await browserTab.getByRole('button', { name: 'Hacer otra' }).click();
  await expect(browserTab.getByText('¡Listo!')).toBeVisible();

  for (const page of [phone, browserTab]) {
    await page.goto('/prestamos');
    await fillLogin(page, 'prestamo');
    await page
      .getByTestId(/^LoanDueItem\.\d/)
      .first()
      .click();
    await page.getByTestId('LoanDueItem.buttonPay').click();
    await page.getByTestId('LoanPaymentScreen.buttonPayPartial').click();
  }
  await confirm(phone);
  await confirmByCode(phone, bank, 'prestamo');
  await expect(phone.getByText(/^Pagaste/)).toBeVisible();
  await confirm(browserTab);
  await expect(question).toBeVisible();
});
