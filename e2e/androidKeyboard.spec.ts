import { KEYBOARD } from './android/Phone.ts';
import { test } from './android/test.ts';
import { expect } from './fixtures.ts';

test('the page after a search leaves room for the keyboard, which stays open', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.logIn();
  for (const name of ['Servicios', 'OpenSearchBox']) await phone.press(name);
  await phone.typeAtOnce('ServiceSearchBox', 'Luz del Delta'); // the page behind the search doesn't list it
  await phone.press('Luz del Delta');
  await phone.typeAtOnce('InputServiceIdentificationScreen.inputNumber', '1');
  expect(await phone.roomBelow('InputServiceIdentificationScreen.buttonContinue')).toBe(KEYBOARD);
});

test('the keyboard opens for the alias again after a choice of the currency', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.logIn();
  for (const name of ['Transferir', 'TransferScreen.buttonNewTransfer', 'Nuevo contacto'])
    await phone.press(name);
  const room = () => phone.roomBelow('InputContactInformationScreen.buttonValidate');
  await expect.poll(room).toBe(KEYBOARD);
  await phone.press('DropDownCurrencySelector');
  await expect.poll(room).toBe(0);
  await phone.press('Dólares');
  await expect.poll(room).toBe(KEYBOARD);
});

test('an amount typed fast replaces that of a repeated transfer', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.logIn();
  for (const name of ['Transferir', 'Aceptar', 'Repetir']) await phone.press(name);
  await phone.find('TransferScreen.inputAmount');
  await phone.typeFast('TransferScreen.inputAmount', '50');
  await phone.find('50,00');
});

test('buttons in dialogs answer the first press though the keyboard is open', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.logIn();
  for (const name of ['HomeMainButtons.buttonMoreActions', 'MoreActionsButton.changeAlias'])
    await phone.press(name);
  await phone.typeAtOnce('ChangeAliasModal.input', 'luz.verde');
  await phone.press('ChangeAliasModal.cancel');
  await expect.poll(phone.modal).toBeUndefined();

  for (const name of ['Préstamos', 'LoansInfoScreen.simulate', 'LoanCreateScreen.amount'])
    await phone.press(name);
  await phone.typeAtOnce('LoanAmountModal.amount', '250000');
  expect(await phone.roomBelow('LoanAmountModal.buttonContinue')).toBe(KEYBOARD);
  await phone.press('LoanAmountModal.buttonContinue');
  await expect.poll(phone.modal).toBeUndefined();
  await phone.find('$250.000,00');
});
