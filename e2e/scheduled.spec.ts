import type { Page } from '@playwright/test';

import { addDays, dayOf, momentOf, weekday } from '../sandbox/frame/calendar.ts';
import { confirmByCode } from './confirmByCode.ts';
import { expect, test } from './fixtures.ts';
import { openTransfers } from './openTransfers.ts';

const API = 'api/v1/programmable/transfer';
const confirm = (page: Page) => page.getByTestId('TransferScreen.buttonSwipeConfirm');
const list = (page: Page) => page.getByTestId('ScheduledTransfersSection');
const edit = (page: Page, name: string) => page.getByRole('button', { name: `Editar: ${name}` });
const atHome = (page: Page) => expect(page.getByTestId('TransferScreen.buttonNewTransfer')).toBeVisible();

const written = (day: string) => day.split('-').reverse().join('/');

/** Enters a scheduled transfer to a new alias, up to the calendar. */
async function startScheduling(page: Page, alias: string, amount: string) {
  await page.getByRole('button', { name: 'Programar transferencia' }).click();
  await page.getByRole('button', { name: 'Nuevo contacto' }).click();
  await page.getByTestId('InputContactInformationScreen.inputInformation').fill(alias);
  await page.getByTestId('InputContactInformationScreen.buttonValidate').click();
  await page.getByTestId('ConfirmContactInformationScreen.buttonConfirm').click();
  await page.getByTestId('TransferScreen.inputAmount').fill(amount);
  await page.getByTestId('TransferScreen.buttonContinue').click();
}

async function chooseDay(page: Page, day: string) {
  const cell = page.getByTestId(`MonthCalendar.${day}`);
  const next = page.getByRole('button', { name: 'Mes siguiente' });
  await next.waitFor();
  if (!(await cell.isVisible())) await next.click();
  await cell.click();
}

async function openSeries(page: Page, name: string) {
  await list(page).click();
  await edit(page, name).click();
}

async function pauseOrGoOn(page: Page) {
  await page.getByRole('switch', { name: 'Pausar transferencia programada' }).click();
  await page.getByTestId('EditActionSheet.confirm').click();
  await page.getByRole('button', { name: 'Guardar cambios' }).click();
  await atHome(page);
}

test('a weekly transfer is made on its day, and can be paused and resumed', async ({ page, bank }) => {
  test.slow(); // four logins
  const today = dayOf(new Date());
  const sunday = addDays(today, 7 - (weekday(today) % 7));
  await openTransfers(page);
  await startScheduling(page, 'club.norte', '15');
  await expect(page.getByTestId('ScheduledTransferScreen.buttonContinue')).toBeDisabled();
  await chooseDay(page, sunday);
  await page.getByTestId('ScheduledTransferScreen.type').click();
  await page.getByRole('button', { name: 'Una vez por semana', exact: true }).last().click();
  await page.getByTestId('ScheduledTransferScreen.buttonContinue').click();
  await expect(confirm(page)).toBeVisible();
  await page.goBack();
  await expect(confirm(page)).toBeHidden();
  await page.goBack();
  await page.getByTestId('TransferScreen.inputAmount').fill('1500,50'); // the day and the frequency stay
  await page.getByTestId('TransferScreen.buttonContinue').click();
  await expect(page.getByText('cada domingos a partir de las 8 h.')).toBeVisible();
  await page.getByTestId('ScheduledTransferScreen.buttonContinue').click();
  await bank.fault({ path: 'api/v1/account/products', status: 500 });
  await confirm(page).click();
  await confirmByCode(page, bank);
  await expect(page.getByTestId('NewDoneScreen').getByText('1.500,50')).toBeVisible();
  await page.getByRole('button', { name: 'Finalizar' }).click();
  const [created, ...others] = await bank.requests(API);
  expect(created?.body).toMatchObject({ ejecutionDate: sunday, programmableType: 'ONEWEEK', amount: 1500.5 });
  expect(others).toEqual([]);

  const expectOneRunBy = async (weeks: number) => {
    await bank.clock(momentOf(addDays(sunday, 7 * weeks), 9));
    await openTransfers(page);
    await expect(list(page)).toBeVisible();
    await expect(page.getByText('$1.500,50', { exact: true })).toHaveCount(1);
  };
  await expectOneRunBy(0);
  await openSeries(page, 'Club Social Y Deportivo Norte');
  await pauseOrGoOn(page);
  await expectOneRunBy(1);
  await list(page).click();
  await expect(page.getByText('Pausada')).toBeVisible();
  await edit(page, 'Club Social Y Deportivo Norte').click();
  await pauseOrGoOn(page);
  await list(page).click();
  await expect(page.getByText(`Próximo ${written(addDays(sunday, 14))}`)).toBeVisible();
  await expect(page.getByText('Pausada')).toBeHidden();
});

test('at eleven at night a transfer can be scheduled from tomorrow on, and keeps the chosen day', async ({
  page,
  bank,
}) => {
  const year = new Date().getFullYear() + 1;
  await bank.clock(momentOf(`${year}-03-10`, 23));
  await openTransfers(page);
  await startScheduling(page, 'club.norte', '100');
  await expect(page.getByTestId(`MonthCalendar.${year}-03-10`)).toBeDisabled();
  await page.getByTestId(`MonthCalendar.${year}-03-11`).click();
  await expect(page.getByText(`el día 11/03/${year % 100} a partir de las 8 h.`)).toBeVisible();
  await page.getByTestId('ScheduledTransferScreen.buttonContinue').click();
  await confirm(page).click();
  await confirmByCode(page, bank);
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await list(page).click();
  await expect(page.getByText(`11/03/${year}`)).toBeVisible();
});

test('a scheduled transfer that lacked money stays pending, and can be made once', async ({ page, bank }) => {
  await openTransfers(page, 'agendada');
  await page.getByRole('button', { name: /^Pendiente - Inmobiliaria Del Sur/ }).click();
  await page.getByRole('button', { name: 'Transferir ahora' }).click();
  await expect(page.getByText('ARS45.000,00')).toBeVisible();
  await bank.fault({ path: `${API}/pending/edit`, status: 500 });
  await confirm(page).click();
  await confirmByCode(page, bank, 'agendada');
  await expect(page.getByText('¡Se realizó tu transferencia!')).toBeVisible();
  await expect.poll(async () => (await bank.requests(`${API}/pending/edit`))[0]?.status).toBe(200);
  await page.getByTestId('TransferFooter.newTransferButton').click();
  await expect(page.getByRole('button', { name: 'Repetir: Inmobiliaria Del Sur S.A.' })).toBeVisible();
  await expect(page.getByText('Pendiente')).toHaveCount(0);
  expect(await bank.requests('api/v1/transfer', 'POST')).toHaveLength(1);
});

test('a scheduled transfer paid by hand is reported once on each visit of the transfers, until the bank knows of it', async ({
  page,
  bank,
}) => {
  const reports = async () => (await bank.requests(`${API}/pending/edit`)).map((report) => report.status);
  const pending = page.getByRole('button', { name: /^Pendiente - Inmobiliaria Del Sur/ });
  await openTransfers(page, 'agendada');
  await pending.click();
  await page.getByRole('button', { name: 'Transferir ahora' }).click();
  await bank.fault({ path: `${API}/pending/edit`, status: 500, times: 5 });
  await confirm(page).click();
  await confirmByCode(page, bank, 'agendada');
  await expect.poll(reports).toHaveLength(4);
  await page.getByTestId('TransferFooter.newTransferButton').click();
  await expect.poll(reports).toHaveLength(5);
  await page.waitForLoadState('networkidle');
  await expect(pending).toBeVisible();
  expect(await reports()).toHaveLength(5);

  await openTransfers(page, 'agendada');
  await expect(page.getByRole('button', { name: 'Repetir: Inmobiliaria Del Sur S.A.' })).toBeVisible();
  await expect(pending).toBeHidden();
  expect(await reports()).toEqual([200, 500, 500, 500, 500, 500]);
});

test('changes to a scheduled transfer are saved together, and cancelling one of three makes room for another', async ({
  page,
  bank,
}) => {
  await openTransfers(page, 'agendada');
  await expect(list(page)).toHaveText('Tenés transferencias programadas'); // until then, their number isn't known
  await page.getByRole('tab', { name: 'Contactos' }).click();
  await page.getByRole('button', { name: 'Programar transferencia' }).click();
  await page.getByRole('button', { name: 'Ver mis transferencias' }).click();
  await edit(page, 'Paula Ferreyra').click();

  const save = page.getByRole('button', { name: 'Guardar cambios' });
  await expect(save).toBeDisabled();
  await page.getByRole('button', { name: 'Monto: $12.500,00' }).click();
  await page.getByTestId('TransferScreen.inputAmount').fill('');
  await expect(page.locator('[aria-live]').getByText('Debe ingresar un importe')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).last().click();
  await expect(page.getByRole('button', { name: 'Monto: $12.500,00' })).toBeVisible();
  await expect(save).toBeDisabled();

  await page.getByRole('button', { name: /^Fecha/ }).click();
  const day = addDays(dayOf(new Date()), 4); // the day after the one chosen so far, with whose month the calendar opens
  await chooseDay(page, day);
  await page.getByRole('button', { name: /^Repetir/ }).click();
  await page.getByRole('button', { name: 'Una vez por mes', exact: true }).click();
  await save.click();
  await confirmByCode(page, bank, 'agendada');
  await atHome(page);
  expect((await bank.requests(`${API}/edit`))[0]?.body).toMatchObject({
    amount: 12_500,
    ejecutionDate: day,
    programmableEstate: 'ACTIVE',
    programmableType: 'MONTH',
  });

  await openSeries(page, 'Paula Ferreyra');
  await page.getByRole('button', { name: 'Cancelar transferencia' }).click();
  await bank.fault({ path: `${API}/delete`, status: 422 });
  await page.getByTestId('EditActionSheet.confirm').click();
  await expect(page.getByText('No hemos podida cancelar tu transferencia.')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).last().click();
  await page.getByRole('button', { name: 'Cancelar transferencia' }).click();
  await bank.fault({ path: `${API}/delete`, drop: true, carriedOut: true });
  await page.getByTestId('EditActionSheet.confirm').click();
  await atHome(page);
  await list(page).click();
  await expect(edit(page, 'Gomez Ana Y/O Ruiz Juan')).toBeVisible();
  await expect(edit(page, 'Paula Ferreyra')).toHaveCount(0);
  await page.getByRole('button', { name: 'Programar transferencia' }).click();
  await expect(page.getByText('¿A quién vas a transferir?')).toBeVisible();
});
