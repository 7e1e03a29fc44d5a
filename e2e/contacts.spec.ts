import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import type { PracticeBank } from './fixtures.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { openTransfers } from './openTransfers.ts';

const destination = (page: Page) => page.getByTestId('NewBeneficiaryScreen.inputCBU');
const handle = (page: Page, name: string) => page.getByRole('button', { name: `Mover ${name}` });
const contact = (page: Page, name: string) => page.getByTestId(`TransferHomeScreen.button${name}`);
const strip = (page: Page) => page.getByTestId(/^FavouriteContactsBar\.\d+$/);

async function openContacts(page: Page) {
  await openTransfers(page);
  await page.getByText('Contactos', { exact: true }).first().click();
}

async function addContact(page: Page, text: string) {
  await page.getByRole('button', { name: 'Nuevo contacto' }).click();
  await page.getByTestId('AccountSelectorModal').getByTestId('ARS').click();
  await destination(page).fill(text);
  await page.getByTestId('NewBeneficiaryScreen.buttonValidate').click();
}

const saved = (bank: PracticeBank) => bank.requests('api/v1/contacts', 'POST');

test('up to four favourites can be chosen and reordered, by hand or by keyboard, and outlast a restart', async ({
  page,
}) => {
  await openTransfers(page);
  await page.getByTestId('FavouriteContactsBar.add').click();
  const save = page.getByRole('button', { name: 'Guardar' });
  await expect(save).toBeDisabled();
  for (const name of ['Gomez', 'Inmobiliaria', 'Mario', 'Paula', 'Tom'])
    await page.getByRole('button', { name: `Agregar a favoritos: ${name}` }).click();
  await expect(page.getByText('Alcanzaste tu máximo de favoritos')).toBeVisible();

  const { y = 0, height = 0 } = (await handle(page, 'MARIO').boundingBox()) ?? {};
  await handle(page, 'GOMEZ').hover();
  await page.mouse.down();
  await page.mouse.move(40, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(handle(page, 'GOMEZ ANA Y/O RUIZ JUAN, 3')).toBeVisible();
  await handle(page, 'PAULA').press('ArrowUp');
  await save.click();
  const order = ['Inmobiliaria S.A.', 'Mario Silva', 'Paula Ferreyra', 'Gomez Juan'];
  const names = () =>
    strip(page).evaluateAll((slots) => slots.map((slot) => slot.getAttribute('aria-label')));
  await expect.poll(names).toEqual(order);

  await page.getByTestId('FavouriteContactsBar.edit').click();
  await page.getByRole('button', { name: 'Borrar todos' }).click();
  await page.getByTestId('Header.back').last().click(); // without saving
  await openTransfers(page);
  await expect.poll(names).toEqual(order);
});

test('a contact’s dollar account is saved in dollars though pesos were chosen, and is paid in dollars', async ({
  page,
  bank,
}) => {
  await openContacts(page);
  await addContact(page, 'Dolares.Agotados');
  await page.getByTestId('NewContactDescription').click();
  const sheet = page.getByTestId('ContactDescriptionModal');
  await sheet.getByRole('button', { name: 'Guardar' }).click();
  await expect(sheet.getByText('Debe ingresar una descripción')).toBeVisible();
  // Types at a person's pace: the app ignores a second press that follows at once.
  await page.getByTestId('ContactDescriptionModal.input').pressSequentially(' mi socia ', { delay: 70 });
  await sheet.getByRole('button', { name: 'Guardar' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).dblclick();

  await expect(page.getByText('Dólares · dolares.agotados')).toBeVisible();
  expect(await saved(bank)).toMatchObject([
    { status: 200, body: { descriptionName: 'mi socia', subAccount: { currency: 'USD' } } },
  ]);
  await page.getByTestId('NewContactDoneFooter.transfer').click();
  await expect(page.getByText('Saldo: u$s1.250,40')).toBeVisible();
  await page.getByTestId('Header.back').last().click();
  await page.getByText('Contactos', { exact: true }).first().click();
  await expect(page.getByText('mi socia')).toBeVisible();
});

test('an invalid account shows the reason beside its field, and one saved before leads back to the contacts', async ({
  page,
  bank,
}) => {
  await openContacts(page);
  await addContact(page, 'no.existe');
  await expect(page.getByText('Alias incorrecto')).toBeVisible();
  await expect(destination(page)).toHaveValue('no.existe');
  await destination(page).fill('fuera.de.red');
  await destination(page).press('Enter');
  await expect(page.getByText('CVU no soportado')).toBeVisible();
  await expect(destination(page)).toBeFocused(); // so the customer can go on typing

  await destination(page).fill('PAULA.ferreyra');
  await destination(page).press('Enter');
  const letGo = await holdBack(page, /api\/v1\/contacts$/);
  await page.getByRole('button', { name: 'Confirmar' }).press('Enter');
  await expect(page.getByTestId('ContainerParent.loader')).toBeFocused(); // so that screen readers announce it
  letGo();
  await expect(page.getByText('El beneficiario ya está en la agenda de contactos.')).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByRole('button', { name: 'Nuevo contacto' })).toBeVisible();
  expect(await saved(bank)).toMatchObject([{ status: 409 }]);
});

test('a contact’s account stays if deleting it fails, and the contact disappears with its last account', async ({
  page,
  bank,
}) => {
  await openContacts(page);
  await expect(contact(page, 'Paula Ferreyra')).toBeVisible();
  await expectAccessible(page);
  await contact(page, 'Paula Ferreyra').click();
  const account = page.getByTestId('paula.dolares');
  const remove = async (alias: string) => {
    await page.getByRole('button', { name: `Eliminar la cuenta: ${alias}` }).click();
    await page.getByRole('button', { name: 'Eliminar', exact: true }).click();
  };
  const refuse = await holdBack(page, /contacts\/activate\/sub-account/, { status: 500 });
  await remove('paula.dolares');
  await page.goBack(); // has no effect while the account is being deleted
  refuse();
  await expect(page.getByTestId('ContainerParent.loader')).toBeHidden();
  await expect(account).toBeVisible();

  await bank.fault({
    method: 'PUT',
    path: 'api/v1/contacts/activate/sub-account/*',
    drop: true,
    carriedOut: true,
  });
  await remove('paula.dolares');
  await expect(account).toBeHidden();
  await remove('paula.ferreyra');
  await expect(contact(page, 'Mario Antonio Silva')).toBeVisible();
  await expect(contact(page, 'Paula Ferreyra')).toBeHidden();

  await page.getByTestId('OwnAccountsCard').click();
  await bank.fault({ method: 'GET', path: 'api/v1/contacts', delayMs: 600_000 });
  await remove('lucia.dolares');
  await expect(page.getByTestId('lucia.dolares')).toBeHidden();
  await page.getByTestId('lucia.ahorros').click(); // needn't wait for the contacts
  await expect(page.getByText('¿Qué querés hacer?')).toBeVisible();
});

test('a contact keeps its accounts while they can’t be loaded again, and its description though the answer gets lost', async ({
  page,
  bank,
}) => {
  await openContacts(page);
  await contact(page, 'Paula Ferreyra').click();
  const save = page.getByTestId('ContactDescriptionModal').getByRole('button', { name: 'Guardar' });
  await page.getByTestId('ContactDescription').click();
  await save.click();
  await expect(page.getByText('Debe ingresar una descripción')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('ContactDescription').click();
  await expect(page.getByText('Debe ingresar una descripción')).toBeHidden();

  await page.getByTestId('ContactDescriptionModal.input').fill('mi hermana');
  await bank.fault({ method: 'PUT', path: 'api/v1/contacts', status: 422 });
  await bank.fault({ method: 'GET', path: 'api/v1/contacts', status: 500, times: 99 });
  await save.click();
  await page.getByRole('button', { name: 'Cerrar' }).last().click();
  await expect(page.getByText('Reintentar')).toBeVisible();
  await expect(page.getByTestId('paula.ferreyra')).toBeVisible();
  await bank.heal();

  await page.getByTestId('ContactDescription').click();
  await bank.fault({ method: 'PUT', path: 'api/v1/contacts', drop: true, carriedOut: true });
  await save.click();
  await expect(page.getByText('Descripción actualizada')).toBeVisible();
  await expect(contact(page, 'Paula Ferreyra').getByText('mi hermana')).toBeVisible();
  expect(await bank.requests('api/v1/contacts', 'PUT')).toMatchObject(
    Array(2).fill({ body: { tokenSubAccount: expect.stringMatching(/./) } }),
  );
});

test('contacts are filtered while a name is typed, and can only be paid from an account in their currency', async ({
  page,
}) => {
  await openContacts(page);
  const search = page.getByTestId('SearchContact').last();
  await search.fill('lucia'); // the customer, whose accounts stand above the list
  await expect(page.getByTestId('OwnAccountsCard')).toBeVisible();
  await expect(page.getByText('No encontramos contactos que coincidan')).toBeHidden();
  await search.fill('');
  await search.pressSequentially('fer'); // the field moves up with the first letter, and must not lose the others
  await expect(search).toHaveValue('fer');
  await expect(contact(page, 'Mario Antonio Silva')).toBeHidden();
  await contact(page, 'Paula Ferreyra').click();

  for (const [currency, next] of [
    ['USD', 'No coincide moneda de origen y destino'],
    ['ARS', '¿Cuánto dinero querés enviar?'],
  ] as const) {
    await page.getByTestId('paula.ferreyra').click();
    await page.getByRole('button', { name: 'Transferir ahora' }).click();
    await page.getByTestId('AccountSelectorModal').getByTestId(currency).click();
    await expect(page.getByText(next)).toBeVisible();
    if (currency === 'USD') await page.keyboard.press('Escape');
  }
});

test('contacts that failed to load can be loaded again, and own accounts are paid in their currency', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/contacts', status: 500, times: 99 });
  await openTransfers(page);
  await page.getByTestId('TransferScreen.buttonNewTransfer').click();
  const recipients = page.getByTestId('SelectContactTransferScreen');
  await expect(recipients.getByText('Reintentar')).toBeVisible();
  await expect(recipients.getByText('Agendá tus cuentas')).toBeHidden(); // the text for customers without contacts
  await bank.heal();
  await recipients.getByText('Reintentar').click();

  await page.setViewportSize({ width: 360, height: 360 }); // what the keyboard leaves of a small phone
  const search = recipients.getByTestId('SearchContact');
  const own = recipients.getByTestId('OwnAccountsCard');
  const paula = recipients.getByTestId('TransferHomeScreen.buttonPaula Ferreyra');
  for (const [text, found] of [
    ['lucia', own],
    ['paula', paula],
  ] as const) {
    await search.fill(text);
    for (const seen of [search, found]) await expect(seen).toBeInViewport({ ratio: 0.9 });
  }
  await page.setViewportSize({ width: 390, height: 844 });
  await paula.click();
  await expect(page.getByRole('heading', { name: 'Paula Ferreyra' })).toBeVisible();
  await page.getByTestId('paula.dolares').click();
  await expect(page.getByText('Para Paula Ferreyra')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await own.click();
  await expect(page.getByRole('heading', { name: 'Mis cuentas' }).last()).toBeVisible();
  await page.getByTestId('lucia.dolares').click();
  await expect(page.getByText('Saldo: u$s1.250,40')).toBeVisible();
});
