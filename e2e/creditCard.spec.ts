import type { Page } from '@playwright/test';

import { addDays, dayOf, momentOf } from '../sandbox/frame/calendar.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { openCard } from './openCard.ts';
import { setHidden } from './setHidden.ts';

const status = (page: Page) => page.getByTestId('PaymentStatusBox.status');
const next = (page: Page) => page.getByTestId('PaymentStatusBox.button');
const confirm = (page: Page) => page.getByTestId('PaymentCreditCardPayScreen.buttonConfirm');
const result = (page: Page) => page.getByTestId('PaymentCreditCardDoneScreen');
const finish = (page: Page) => page.getByTestId('PaymentCreditCardDoneScreen.buttonFinish');
const choose = (page: Page, option: string | RegExp) => page.getByRole('button', { name: option }).click();

/** Leaves the app for six seconds, after which the open page loads its data again. */
async function lookAway(page: Page) {
  await page.clock.install({ time: new Date() });
  await setHidden(page, true);
  await page.clock.fastForward(6000);
  await setHidden(page, false);
}

const debits = async (bank: PracticeBank) =>
  (await bank.requests('', 'POST')).filter(({ path }) => path.endsWith('/payments'));

for (const [customer, words, button] of [
  ['cliente', 'Pago disponible', 'Pagar'],
  ['zafirprimero', 'Pago disponible', 'Pagar'],
  ['cierrahoy', 'Todavía no cerró', 'Adelantar pago'],
  ['pagoparcial', 'Pago insuficiente', 'Completar pago'],
  ['vencida', 'No pagaste', 'Pagar'],
  ['enmora', 'Tenés una deuda', undefined],
  ['debito', 'Pago automático', undefined],
  ['sinconsumos', 'Sin consumos', undefined],
] as const) {
  test(`the card of "${customer}" says at a glance: ${words}`, async ({ page }) => {
    await openCard(page, customer);
    await expect(status(page)).toHaveText(words);
    if (button) await expect(next(page)).toHaveText(button);
    else await expect(next(page)).toBeHidden();
    await expectAccessible(page);
  });
}

test('a cancelled card says where to pay it, and one only offered can’t be opened', async ({
  page,
  bank,
}) => {
  const method = { paymentType: 'AUTOMATIC_DEBIT' }; // without the size of the debit
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards/*/payments', times: 99, fields: method });
  await openCard(page, 'bajatarjeta');
  await expect(page.getByText('Pago automático')).toBeVisible();
  await expect(page.getByText(/^Monto/)).toBeHidden();
  await expect(page.getByText('Podés pagar tu resumen a través de Pago Mis Cuentas')).toBeVisible();
  await expect(status(page)).toBeHidden();

  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards', times: 99, fields: { token: 'offered' } });
  await bank.flow('all_promotions', true); // so the home has a notice, which mustn't cover the explanation
  await page.goto('/tc-home-summary');
  await page.getByTestId('LoginScreen.inputUsername').fill('oferta');
  await page.getByTestId('LoginScreen.inputPassword').fill('Demo1234');
  await page.getByTestId('LoginScreen.buttonLogin').click();
  await expect(page.getByText('No tiene disponible Tarjeta de Crédito')).toBeVisible({ timeout: 30_000 });
  await page.keyboard.press('Escape');
  await expect(page.getByText('No tiene disponible Tarjeta de Crédito')).toBeHidden();
  await expect(page.getByText('¡Pateá un penal en lumo!')).toBeVisible();
});

test('a card can be opened and paid though its payment method fails to load', async ({ page, bank }) => {
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards/*/payments', status: 500, times: 99 });
  await openCard(page, 'debito');
  await expect(page.getByText('podrías pagarlo dos veces')).toBeVisible();
  const letGo = await holdBack(page, /credit-cards\/[^/]+\/payments/, { times: 99 });
  await choose(page, 'Pagar'); // nobody who wants to pay waits for the same failure again
  await expect(page.getByRole('button', { name: 'Consumo unificado' })).toBeVisible();
  letGo();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Pagar' })).toBeVisible();
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards', status: 500, times: 99 });
  await page.getByText('Reintentar').click();
  await expect(page.getByText('Intentá de nuevo más tarde.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Pagar' })).toBeVisible();
  await bank.heal();
  await page.getByText('Reintentar').click();
  await expect(status(page)).toHaveText('Pago automático');
});

test('a link opens the card though the bank never tells its payment method', async ({ page }) => {
  await holdBack(page, /credit-cards\/[^/]+\/payments/, { times: 99 });
  await openCard(page, 'debito');
  await expect(page.getByText('podrías pagarlo dos veces')).toBeVisible();
});

test('after a cent more than the pesos of a statement, its dollars are still left to pay', async ({
  page,
  bank,
}) => {
  await openCard(page, 'cliente');
  await expect(page.getByTestId('PaymentStatusBox')).toContainText('$386.183,75');
  await next(page).click();
  await choose(page, /Consumo en pesos/);
  await choose(page, /Otro monto/);
  await page.getByTestId('PaymentCreditCardAmountToPayScreen.inputAmount').fill('386183,76');
  await page.getByTestId('PaymentCreditCardAmountToPayScreen.buttonContinue').click();
  await confirm(page).click();
  await finish(page).click();
  await expect(status(page)).toHaveText('Pago disponible');
  expect(await debits(bank)).toHaveLength(1);
  await expect(page.getByTestId('PaymentStatusBox')).toContainText(/Pesos\$0,00Dólaresu\$s[1-9]/);
  await next(page).click();
  await choose(page, /Consumo en dólares/);
  await choose(page, /Pago total/);
  await confirm(page).click();
  await finish(page).click();
  await expect(status(page)).toHaveText('¡Pagaste el total!');
});

test('paying just the pesos of a statement promises nothing about its dollars', async ({ page }) => {
  await openCard(page, 'cliente');
  await next(page).click();
  await choose(page, /Consumo unificado/);
  await choose(page, /Todo en pesos/);
  const amount = page.getByTestId('PaymentCreditCardAmountToPayScreen.inputAmount');
  const note = page.getByText('Vamos a utilizarlo para pagar tu consumo en dólares');
  for (const [typed, notes] of [
    ['386183,76', 1],
    ['386183,75', 0],
  ] as const) {
    await amount.fill(typed);
    await page.getByTestId('PaymentCreditCardAmountToPayScreen.buttonContinue').click();
    await expect(confirm(page)).toBeVisible();
    await expect(note).toHaveCount(notes);
    await page.goBack();
  }
});

test('paying the total settles the statement, and leaves a proof of payment', async ({ page, bank }) => {
  await openCard(page, 'porvencer');
  await next(page).click();
  await choose(page, /Pago total/);
  await confirm(page).dblclick();
  await expect(page.getByRole('heading', { name: '¡Listo!, Pagaste tu Tarjeta de Crédito' })).toBeFocused();
  expect(await debits(bank)).toMatchObject([{ status: 200, body: { amount: { currency: 'ARS' } } }]);
  await page.goBack(); // to the card, never to the payment
  await expect(status(page)).toHaveText('¡Pagaste el total!');

  await choose(page, 'Resúmenes y pagos');
  await page.getByTestId('ShowStatementsScreen').getByRole('button').first().click();
  await choose(page, 'Tus pagos');
  await page.getByTestId('PayConstancyItem').click();
  await expect(page.getByText(/^Constancia_De_Pago_\d+\.pdf$/)).toBeVisible();
});

test('the last day to pay is told by the bank’s date, not by the phone’s', async ({ page, bank }) => {
  await openCard(page, 'porvencer');
  await bank.clock(new Date(Date.now() + 2 * 86_400_000));
  await openCard(page, 'porvencer');
  await expect(page.getByText('Último día para pagar')).toBeVisible();
  await next(page).click();
  await choose(page, /Pago total/);
  await confirm(page).click();
  await expect(result(page)).toContainText('Hoy vence tu tarjeta');
});

test('when only the dollars are paid, the result says that the pesos aren’t', async ({ page, bank }) => {
  await openCard(page, 'pocospesos');
  await next(page).click();
  await choose(page, /Consumo unificado/);
  await choose(page, /Por moneda/);
  await confirm(page).click();
  await expect(result(page)).toContainText('No se realizó tu pago en pesos');
  await expect(result(page)).toContainText('¡Pagaste tu consumo en dólares!');
  await expect(result(page)).toContainText('Falló el pago');
  expect((await debits(bank)).map((debit) => debit.status)).toEqual([422, 200]);
  await finish(page).click();
  await expect(status(page)).toHaveText('Pago disponible');
  await next(page).click();
  await expect(page.getByText('Total en pesos')).toBeVisible();
  await expect(page.getByText('consumos solamente en')).toBeHidden(); // the paid purchases in dollars count, too
});

test('a payment in two currencies tells what became of each, even if the answer about one gets lost', async ({
  page,
  bank,
}) => {
  const payment = { method: 'POST', path: 'api/v1/credit-cards/*/payments' };
  const noList = { path: 'api/v1/credit-cards/payments/history', times: 99, status: 503 };
  await openCard(page, 'cliente');
  await next(page).click();
  await choose(page, /Consumo unificado/);
  await choose(page, /Por moneda/);
  await bank.fault({
    ...payment,
    status: 422,
    next: { ...payment, drop: true, carriedOut: true, next: noList },
  });
  await confirm(page).click();
  const unsure = page.getByText('Los dólares no se pagaron, y no sabemos si se pagaron los pesos.');
  await expect(unsure).toBeVisible({ timeout: 40_000 });
  await bank.heal();
  await page.keyboard.press('Escape');
  await confirm(page).click();
  await expect(result(page)).toContainText('No se realizó tu pago en dólares');
  await expect(result(page)).toContainText('¡Pagaste tu consumo en pesos!');
  expect(await debits(bank)).toHaveLength(2);
});

test('a card payment whose answer gets lost shows as done, and is sent once', async ({ page, bank }) => {
  await openCard(page, 'porvencer');
  await next(page).click();
  await choose(page, /Pago mínimo/);
  await bank.fault({ method: 'POST', path: 'api/v1/credit-cards/*/payments', drop: true, carriedOut: true });
  await confirm(page).click();
  await expect(page.getByText('¡Listo!')).toBeVisible();
  expect(await debits(bank)).toHaveLength(1);
});

test('no payment page shows the amounts from before the last payment', async ({ page, bank }) => {
  await openCard(page, 'porvencer');
  await next(page).click();
  await choose(page, /Pago total/);
  await confirm(page).click();
  await expect(page.getByText('¡Listo!')).toBeVisible();
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards', status: 500, times: 99 });
  await finish(page).click();
  await expect(page.getByText('No pudimos obtener los datos de tu tarjeta')).toBeVisible();
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByRole('menuitem', { name: 'Pagar' }).click();
  const options = page.getByTestId('PaymentCreditCardHowToPayScreen');
  await expect(options.getByText('No pudimos obtener los datos de tu tarjeta')).toBeVisible();
  await expect(options.getByText('Pago total')).toBeHidden();
  await bank.heal();
  await options.getByText('Reintentar').click();
  await expect(status(page)).toHaveText('¡Pagaste el total!');
});

test('the debt that a customer has read can be paid though the bank fails to tell it again', async ({
  page,
  bank,
}) => {
  await openCard(page, 'porvencer');
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards', status: 500, times: 99 });
  await next(page).click();
  await choose(page, /Pago total/);
  await confirm(page).click();
  await expect(page.getByText('¡Listo!')).toBeVisible();
});

test('money that has arrived since the login can pay the card', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/account/products', times: 99, fields: { availableBalance: 10 } });
  await openCard(page, 'porvencer');
  await bank.heal();
  await next(page).click();
  await choose(page, /Pago total/);
  await expect(confirm(page)).toBeVisible();
});

test('a card payment can’t exceed the account’s balance by even one cent', async ({ page }) => {
  await openCard(page, 'porvencer');
  await next(page).click();
  await choose(page, /Otro monto/);
  const amount = page.getByTestId('PaymentCreditCardAmountToPayScreen.inputAmount');
  const goOn = page.getByTestId('PaymentCreditCardAmountToPayScreen.buttonContinue');
  await amount.fill('684500,01');
  await expect(goOn).toBeDisabled();
  await amount.fill('684500');
  await goOn.click();
  await expect(confirm(page)).toBeVisible();
});

test('pausing the automatic debit blocks the page until it is saved, and still holds after the next login', async ({
  page,
}) => {
  await openCard(page, 'debito');
  await choose(page, /^Resumen Mes/);
  await next(page).click();
  const letGo = await holdBack(page, /automatic-debit/);
  await page.getByTestId('StopDebitModal.buttonPause').click();
  await expect(page.getByRole('dialog').getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  letGo();
  await expect(status(page)).toHaveText('Pago disponible');
  await openCard(page, 'debito');
  await expect(page.getByText('Pausaste el pago automático')).toBeVisible();
  await expect(status(page)).toHaveText('Pago disponible');
});

test('a paused debit shows as paused at once, even if the bank reports it later', async ({ page, bank }) => {
  const path = 'api/v1/credit-cards/*/payments';
  await bank.fault({ method: 'GET', path, times: 99, fields: { stopDebit: false } });
  await openCard(page, 'debito');
  await choose(page, /^Resumen Mes/);
  await next(page).click();
  await page.getByTestId('StopDebitModal.buttonPause').click();
  await expect(page.getByText('Pausaste el pago automático')).toBeVisible();
  await expect(status(page)).toHaveText('Pago disponible');
});

test('a card that replaces another one while its page is open has its own automatic debit to pause', async ({
  page,
  bank,
}) => {
  async function pause() {
    await choose(page, /^Resumen Mes/);
    await next(page).click();
    await page.getByTestId('StopDebitModal.buttonPause').click();
    await expect(page.getByText('Pausaste el pago automático')).toBeVisible();
  }
  await openCard(page, 'debito');
  await pause();
  const cards = 'api/v1/credit-cards';
  const debit = { paymentType: 'AUTOMATIC_DEBIT', automaticDebit: { debitSize: 'FULL' } };
  await bank.fault({ method: 'GET', path: `${cards}/new/payments`, times: 99, body: debit });
  await bank.fault({ method: 'PUT', path: `${cards}/new/payments/automatic-debit`, body: {} });
  await bank.fault({ method: 'GET', path: cards, times: 99, fields: { token: 'new' } });
  await lookAway(page);
  await expect(page.getByText('Pausaste el pago automático')).toBeHidden();
  await pause();
  expect(await bank.requests(`${cards}/new/payments/automatic-debit`)).toHaveLength(1);
});

test('changing the payment method is refused with the reason while another change is pending', async ({
  page,
  bank,
}) => {
  await openCard(page, 'cliente');
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByTestId('CreditCardMenu.buttonAction.changePaymentMethod').click();
  await page.getByRole('radio', { name: /Pago mínimo/ }).click();
  const payments = 'api/v1/credit-cards/*/payments';
  // An answer gets lost, and meanwhile another device has asked for another method.
  await bank.fault({ method: 'PUT', path: payments, drop: true });
  await bank.fault({ method: 'GET', path: payments, times: 99, fields: { status: 'IN_PROGESS' } });
  await page.getByTestId('CreditCardPaymentMethod.buttonChange').click();
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 60_000 });
  await page.keyboard.press('Escape');
  await bank.fault({ method: 'PUT', path: payments, status: 422 });
  const asked = page.waitForResponse((answer) => answer.url().endsWith('/payments') && answer.ok());
  await page.getByTestId('CreditCardPaymentMethod.buttonChange').click();
  await asked; // the page knows of the pending change by now
  await expect(page.getByText('Ya tenés una solicitud pendiente')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.getByText('Ya tenés una solicitud pendiente')).toBeVisible();
  await choose(page, 'Aceptar');
  await expect(page.getByText('Estamos cambiando tu forma de pago')).toBeVisible();
});

test('the payment method can be changed while the bank doesn’t tell the current one', async ({
  page,
  bank,
}) => {
  await openCard(page, 'debito');
  await holdBack(page, /credit-cards\/[^/]+\/payments/);
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByTestId('CreditCardMenu.buttonAction.changePaymentMethod').click();
  await expect(page.getByText('Reintentar')).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('radio', { name: /Pago manual/ }).click();
  await page.getByTestId('CreditCardPaymentMethod.buttonChange').click();
  await expect(page.getByText('¡Listo!')).toBeVisible();
  const [change] = await bank.requests('', 'PUT');
  expect(change).toMatchObject({ status: 200, body: { paymentType: 'MANUAL' } });
});

test('a change of the payment method is shown as pending until it is made', async ({ page, bank }) => {
  const change = page.getByTestId('CreditCardPaymentMethod.buttonChange');
  const openMethod = async () => {
    await page.getByTestId('CreditCardMenu.buttonOptions').click();
    await page.getByTestId('CreditCardMenu.buttonAction.changePaymentMethod').click();
  };
  await openCard(page, 'cliente');
  await openMethod();
  await expect(page.getByRole('radio', { name: /Pago manual/ })).toBeChecked();
  await expect(change).toBeDisabled();
  await page.getByRole('radio', { name: /Pago mínimo/ }).click();
  await change.click();
  await choose(page, 'Continuar');
  await openMethod();
  await expect(page.getByText(/Está en proceso la siguiente forma de pago: Pago mínimo/)).toBeVisible();
  await choose(page, 'Aceptar');
  await expect(page.getByText('Estamos cambiando tu forma de pago')).toBeVisible();
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards/*/payments', fields: { automaticDebit: {} } });
  await openMethod();
  await expect(page.getByText('Ya tenés una solicitud pendiente')).toBeVisible();
  await choose(page, 'Aceptar');
  await expectAccessible(page);
  await bank.clock(new Date(Date.now() + 2 * 86_400_000 + 60_000));
  await openCard(page, 'cliente');
  await expect(status(page)).toHaveText('Pago automático');
});

test('who has paid the minimum learns that the bank may still debit the rest, and can pause that', async ({
  page,
  bank,
}) => {
  const today = dayOf(new Date());
  await bank.clock(momentOf(today, 9));
  await openCard(page, 'porvencer'); // due in two days, when the change of the payment method is made
  await next(page).click();
  await choose(page, /Pago mínimo/);
  await confirm(page).click();
  await finish(page).click();
  await expect(status(page)).toHaveText('¡Pagaste el mínimo!');
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByTestId('CreditCardMenu.buttonAction.changePaymentMethod').click();
  await page.getByRole('radio', { name: /Pago Total/ }).click();
  await page.getByTestId('CreditCardPaymentMethod.buttonChange').click();
  await choose(page, 'Continuar');
  await expect(page.getByText('Estamos cambiando tu forma de pago')).toBeVisible();
  await expect(status(page)).toBeHidden();

  await bank.clock(momentOf(addDays(today, 2), 10));
  await openCard(page, 'porvencer');
  await expect(status(page)).toHaveText('¡Pagaste el mínimo!');
  await choose(page, /^Resumen Mes/);
  await expect(next(page)).toHaveText(['Completar pago', 'Pausar pago']);
  await expectAccessible(page);
  await choose(page, 'Pausar pago');
  await page.getByTestId('StopDebitModal.buttonPause').click();
  await expect(page.getByText('Pausaste el pago automático')).toBeVisible();
  await expect(status(page)).toHaveText('¡Pagaste el mínimo!');
  await expect(next(page)).toHaveText(['Completar pago']);
});

test('an upgraded card that couldn’t be delivered shows where it got stuck', async ({ page }) => {
  await openCard(page, 'zafir');
  await page.getByTestId('CreditCardMainScreen.carousel').evaluate((cards) => {
    cards.scrollLeft = cards.scrollWidth;
  });
  await expect(page.getByText('No pudimos entregarla')).toBeVisible();
  await expect(page.getByText('Visita a tu domicilio')).toBeVisible();
  await expect(status(page)).toBeHidden();
  await page.getByTestId('CreditCardMenu.buttonOptions').click();
  await page.getByTestId('CreditCardMenu.buttonAction.tracking').click();
  await expect(page.getByTestId('CreditCardTrackingScreen')).toContainText('No pudimos entregarla');
});

test('a new card that is sent while its page is open shows its delivery there', async ({ page, bank }) => {
  await bank.fault({ path: 'api/v1/credit-cards', times: 99, fields: { status: 'IN_PROGRESS' } });
  await openCard(page, 'dolarbloqueado');
  await expect(page.getByText('Acá vas a ver el estado de tu envío')).toBeVisible();
  await bank.heal();
  await lookAway(page);
  await expect(page.getByText('Pedido recibido')).toBeVisible();
});
