import type { Page } from '@playwright/test';

import { confirmByCode } from './confirmByCode.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openTransfers } from './openTransfers.ts';
import { wordsOf } from './wordsOf.ts';

const destination = (page: Page) => page.getByTestId('InputContactInformationScreen.inputInformation');
const validate = (page: Page) => page.getByTestId('InputContactInformationScreen.buttonValidate');
const amount = (page: Page) => page.getByTestId('TransferScreen.inputAmount');
const goOn = (page: Page) => page.getByTestId('TransferScreen.buttonContinue');
const isDone = (page: Page) => expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible();

async function enterDestination(page: Page, text: string) {
  await page.getByTestId('TransferScreen.buttonNewTransfer').click();
  await page.getByRole('button', { name: 'Nuevo contacto' }).click();
  await destination(page).fill(text);
}

async function chooseDestination(page: Page, text: string) {
  await enterDestination(page, text);
  await validate(page).click();
  await page.getByTestId('ConfirmContactInformationScreen.buttonConfirm').click();
}

/** Confirms with a code and a double tap. */
async function confirm(page: Page, bank: PracticeBank) {
  await goOn(page).click();
  await page.getByTestId('TransferScreen.buttonSwipeConfirm').click();
  await confirmByCode(page, bank);
}

const orders = (bank: PracticeBank) => bank.requests('api/v1/transfer', 'POST');

/** Shares a receipt, which this browser downloads, and returns its file name and its words. */
async function shareReceipt(page: Page) {
  const download = page.waitForEvent('download');
  await page.getByTestId('TransferFooter.shareDidi').click();
  const file = await download;
  return { name: file.suggestedFilename(), words: await wordsOf(file) };
}

for (const isBankFailing of [false, true]) {
  const rest = isBankFailing ? 'when the accounts fail afterwards' : 'and lowers the balance';
  test(`a transfer to a new alias is sent once and has its receipt, ${rest}`, async ({ page, bank }) => {
    await openTransfers(page);
    await expect(page.getByRole('button', { name: /^Repetir/ }).first()).toBeVisible();
    await expectAccessible(page);
    await chooseDestination(page, 'CLUB.Norte '); // with the blank that keyboards add
    await amount(page).fill('1234,50');
    await expectAccessible(page);
    if (isBankFailing) await bank.fault({ path: 'api/v1/account/products', status: 500 });
    await confirm(page, bank);

    await isDone(page);
    await expectAccessible(page);
    expect(await orders(bank)).toMatchObject([{ status: 200, body: { amount: 1234.5 } }]);
    const { name, words } = await shareReceipt(page);
    expect(name).toBe('luTransferencia-CLUB-SOCIAL-Y-DEPORTIVO-NORTE.pdf');
    expect(words).toContain('$ 1.234,50');
    if (isBankFailing) return;
    await page.getByTestId('TransferFooter.doneButton').click();
    await expect(page.getByText('844.086,25')).toBeVisible(); // 845.320,75 less 1.234,50
  });
}

test('no error covers the result of a transfer, and movements that failed to load can be loaded again', async ({
  page,
  bank,
}) => {
  await openTransfers(page);
  await chooseDestination(page, 'club.norte');
  await amount(page).fill('700');
  await page.route(/\/movements\?/, (route) => route.abort());
  await confirm(page, bank);
  await isDone(page);
  await expect(page.getByText('¡Ocurrió un error!')).toBeHidden();
  await page.getByTestId('TransferFooter.doneButton').click();
  const retry = page.getByText('Reintentar').first();
  await expect(retry).toBeVisible();
  await page.unroute(/\/movements\?/);
  await retry.click();
  await expect(page.getByText('-$ 700,00').first()).toBeVisible();
});

test('a transfer whose answer gets lost shows as done, and is sent once', async ({ page, bank }) => {
  await openTransfers(page);
  await chooseDestination(page, 'club.norte');
  await amount(page).fill('700');
  await bank.fault({ method: 'POST', path: 'api/v1/transfer', drop: true, carriedOut: true });
  await confirm(page, bank);
  await isDone(page);
  expect(await orders(bank)).toHaveLength(1);
  expect((await shareReceipt(page)).words).toContain('$ 700,00');
  await page.getByTestId('TransferFooter.receiptDidi').click();
  await expect(page.getByText('luTransferencia-CLUB-SOCIAL-Y-DEPORTIVO-NORTE.pdf')).toBeVisible();
});

test('an invalid e-mail address is refused before the app asks for a code', async ({ page }) => {
  await openTransfers(page);
  await chooseDestination(page, 'club.norte');
  await amount(page).fill('700');
  await goOn(page).click();
  await page.getByTestId('TransferConfirm.email').fill('club@norte');
  await page.getByTestId('TransferScreen.buttonSwipeConfirm').click();
  await expect(page.getByRole('dialog')).toContainText('Ingresá un email válido');
  await expect(page.getByRole('button', { name: 'Enviar código' })).toBeHidden();
});

test('a tap beside the round button of the home opens the transfers anew, not the end of the last one', async ({
  page,
  bank,
}) => {
  await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
  await page.goto('/');
  await logIn(page);
  const tapBeside = () =>
    page.getByTestId('TransfersNavigators.TabButton').click({ position: { x: 4, y: 4 } });
  await tapBeside();
  const repeat = page.getByRole('button', { name: /^Repetir/ }).first();
  await repeat.click();
  await amount(page).fill('100');
  await confirm(page, bank);
  await isDone(page);
  await page.goBack();
  await tapBeside();
  await expect(inFront(repeat)).toBeVisible();
});

test('two transfers to one person keep two receipts', async ({ page, bank }) => {
  await openTransfers(page);
  await chooseDestination(page, 'gomez.y.o.ruiz');
  await amount(page).fill('100');
  await confirm(page, bank);
  await page.getByTestId('TransferFooter.newTransferButton').click();
  await page.getByRole('button', { name: 'Repetir: Gomez Ana Y/O Ruiz Juan' }).first().click();
  await amount(page).fill('200');
  await goOn(page).click();
  await page.getByTestId('TransferScreen.buttonSwipeConfirm').click(); // needs no code: the phone is secure by now
  await page.getByTestId('TransferFooter.newTransferButton').click();

  for (const sent of ['$100,00', '$200,00', '$100,00']) {
    await page.getByText(sent, { exact: true }).click();
    const { name, words } = await shareReceipt(page);
    expect(name).toBe('luTransferencia-GOMEZ-ANA-Y-O-RUIZ-JUAN.pdf');
    expect(words).toContain(sent.replace('$', '$ '));
  }
});

test('an invalid destination shows the reason beside its field, and stays there', async ({ page }) => {
  await openTransfers(page);
  await enterDestination(page, '99800011 30698765433051');
  await expect(validate(page)).toBeDisabled();

  for (const [text, reason] of [
    ['998000113069876543305', 'CBU inválido'], // lacks a digit
    ['9980001130698765433052', 'CBU inválido'],
    ['no.existe', 'Alias incorrecto'],
    ['Dolares.Agotados', 'La cuenta destino sólo opera en dólares'],
  ] as const) {
    await destination(page).fill(text);
    await destination(page).press('Enter');
    await expect(page.getByText(reason)).toBeVisible();
    await expect(destination(page)).toHaveValue(text);
  }
  await page.getByTestId('DropDownCurrencySelector').click();
  await page.getByRole('radio', { name: 'Dólares' }).waitFor();
  await page.keyboard.press('Escape'); // without a choice
  await expect(destination(page)).toBeFocused();
});

test('a transfer can’t exceed the customer’s limit by even one cent', async ({ page }) => {
  await openTransfers(page, 'comercio');
  await chooseDestination(page, 'club.norte');
  await amount(page).fill('1500000,01');
  await expect(page.getByText('Tu límite de transferencia es: $1.500.000,00')).toBeVisible();
  await expect(goOn(page)).toBeDisabled();
  await amount(page).fill('1500000');
  await expect(goOn(page)).toBeEnabled();
});

test('while transfers are switched off, their page says so and loads no data', async ({ page, bank }) => {
  await bank.flow('transfers', false);
  await openTransfers(page);
  await expect(page.getByText('El servicio no está disponible')).toBeVisible();
  for (const path of ['contacts', 'transfer', 'programmable/transfer/history'])
    expect(await bank.requests(`api/v1/${path}`)).toEqual([]);
});

test('a transfer to an account that can’t receive any says so', async ({ page, bank }) => {
  await openTransfers(page);
  await chooseDestination(page, 'cuenta.cerrada');
  await amount(page).fill('100');
  await confirm(page, bank);
  const notice = page.getByTestId('TransferBlockedModal');
  await expect(notice.getByText('El CBU destino no está disponible')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).last().click();
  await expect(page.getByTestId('TransferScreen.buttonNewTransfer')).toBeVisible();
});
