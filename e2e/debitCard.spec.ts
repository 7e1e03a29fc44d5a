import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openCardsTab } from './openCardsTab.ts';
import { swipe } from './swipe.ts';
import { tryAgain } from './tryAgain.ts';

test.use({ geolocation: { latitude: -34.6037, longitude: -58.3816 }, permissions: ['geolocation'] });

const press = (page: Page, name: string | RegExp) =>
  inFront(page.getByRole('button', { name, exact: typeof name === 'string' })).click();
const title = (page: Page, name: string) => inFront(page.getByRole('heading', { name, exact: true }));
const number = (page: Page) => page.getByTestId('DebitCardFace.number');
const openCard = (page: Page) => inFront(page.getByTestId('SmallDebitCard.buttonCard')).click();

test('a physical debit card is sent to a new address, which retries don’t save twice, and can be tracked', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/account/products', times: 99, fields: { countableBalance: 10 } });
  await openCardsTab(page, 'oferta');
  await expect(title(page, 'Tarjeta Virtual')).toBeVisible();
  await expectAccessible(page);
  await openCard(page);
  await bank.heal(); // money arrives, which makes the customer rich enough for a card
  await press(page, 'Solicitar tarjeta');
  await bank.fault({ path: 'api/v1/addresses', status: 500 });
  await bank.fault({ path: 'api/v1/values/country/80/provinces', status: 500, times: 99 });
  await press(page, 'Solicitar');
  await page.getByText('Reintentar').click();
  await press(page, 'Otra dirección');
  await press(page, 'Tipo de domicilio');
  await press(page, 'Domicilio laboral');
  await press(page, 'Provincia');
  await tryAgain(bank, inFront(page.getByText('Reintentar')));
  await press(page, 'Buenos Aires');
  const town = page.getByTestId('AddressComponent.locality');
  await town.fill('a');
  await expect(page.getByRole('button', { name: 'Avellaneda' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Quilmes' })).toBeHidden();
  await town.press('Tab'); // into the list of matching towns
  await page.keyboard.press('Enter');
  await expect(town).toHaveValue(/../);
  await town.fill('quil');
  await expect(page.getByRole('button', { name: 'Quilmes' })).toBeVisible();
  await town.press('Enter');
  await expect(town).toHaveValue('Quilmes');
  await town.fill('san miguel '); // with the blank that keyboards add
  await town.press('Enter');
  await expect(town).toHaveValue('San Miguel');
  await town.fill('san miguel'); // there is a town of this name, but the customer presses another one
  await press(page, 'San Miguel Del Monte');
  await expect(town).toHaveValue('San Miguel Del Monte');
  await page.getByTestId('AddressComponent.street').fill('Belgrano');
  await page.getByTestId('AddressComponent.gateNumber').fill('120');
  await page.getByTestId('AddressComponent.zipCode').fill('5501');
  await press(page, 'Continuar');
  await expect(page.getByText('Belgrano 120, San Miguel Del Monte')).toBeVisible();
  await expectAccessible(page);
  await page.goBack(); // to the form, which has kept everything
  await press(page, 'Continuar');

  await expect(page.getByTestId('StepConfirm.buttonConfirm')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Acepto los Términos y Condiciones' }).click();
  await bank.fault({ method: 'POST', path: 'api/v1/addresses', drop: true, carriedOut: true });
  await bank.fault({ method: 'POST', path: 'api/v1/debit-cards', status: 422 });
  await press(page, 'Confirmar');
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await bank.fault({ method: 'POST', path: 'api/v1/debit-cards', status: 422 });
  await press(page, 'Confirmar');
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  expect(await bank.requests('api/v1/addresses', 'POST')).toHaveLength(1);
  await page.goBack();
  await page.getByTestId('AddressComponent.zipCode').fill('5500');
  await press(page, 'Continuar');
  await press(page, 'Confirmar');
  await expect(page.getByText('¡Se realizó el pedido de tu tarjeta!')).toBeVisible();
  const stored = await bank.requests('api/v1/addresses', 'POST');
  expect(stored).toHaveLength(2);
  expect(stored[0]?.body).toMatchObject({ address: { location: { description: 'SAN MIGUEL DEL MONTE' } } });
  await press(page, 'Finalizar');
  const tab = page.getByTestId('CreditCardTabStack.TabButton');
  await bank.fault({ method: 'GET', path: 'api/v1/debit-cards/*', status: 500 });
  await tab.click();
  await expect(title(page, 'Tarjeta Virtual')).toBeVisible(); // still the card that was loaded before
  await page.getByTestId('AccountStack.TabButton').click();
  await tab.click();
  await openCard(page);
  await press(page, 'Seguir envío');
  await expect(page.getByText(/^Se entregará en Belgrano 120, CP 5500/)).toBeVisible();
  await expect(page.getByText('Pedido recibido')).toBeVisible();
});

/** Reads a delivered card's last digits, which are printed on it, from the e-mail about its delivery. */
async function digitsOf(bank: PracticeBank, customer: string) {
  const mails = await bank.outbox(customer);
  return mails.map(({ text }) => /débito terminada en (\d{4})/.exec(text)?.[1]).find(Boolean) ?? '';
}

test('a debit card whose activation got no answer shows as active once the customer tries again', async ({
  page,
  bank,
}) => {
  const activate = async () => {
    await press(page, 'Activar');
    await page.getByTestId('ActivateDebitPrompt.button').click();
    await page.getByTestId('SecondFactorModal.input').fill(await digitsOf(bank, 'recibida'));
    await page.getByTestId('ActivateDebitScreen.buttonConfirm').click();
  };
  await openCardsTab(page, 'recibida');
  await openCard(page);
  await bank.fault({
    method: 'PUT',
    path: 'api/v1/debit-cards/activate',
    drop: true,
    carriedOut: true,
    next: { method: 'GET', path: 'api/v1/debit-cards/*', times: 99, status: 503 },
  });
  await activate();
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible({ timeout: 40_000 });
  await page.keyboard.press('Escape');
  await page.getByTestId('Header.back').last().click();
  await bank.heal();
  await activate();
  await expect(page.getByText('¡Tu Tarjeta de Débito está activa!')).toBeVisible();
});

test('a delivered debit card is activated with its last digits, and replaces the virtual one', async ({
  page,
  bank,
}) => {
  await openCardsTab(page, 'recibida');
  await openCard(page);
  await press(page, 'Activar');
  await page.getByTestId('ActivateDebitPrompt.button').click();
  const digits = page.getByTestId('SecondFactorModal.input');
  await digits.fill('000');
  await expect(page.getByTestId('ActivateDebitScreen.buttonConfirm')).toBeDisabled();
  await digits.fill('0000');
  await press(page, 'Confirmar');
  await expect(page.getByText('El código es incorrecto')).toBeVisible();
  await expect(digits).toHaveValue('0000');
  const last = await digitsOf(bank, 'recibida');
  await digits.fill(last);
  await inFront(page.getByTestId('ActivateDebitScreen.buttonConfirm')).dblclick();
  await expect(page.getByText('¡Tu Tarjeta de Débito está activa!')).toBeVisible();
  const details = '**/api/v1/debit-cards/*/details';
  await page.route(details, (route) => route.fulfill({ status: 500 }));
  await press(page, 'Aceptar');
  await page.getByTestId('ActivatedNotice.button').click();
  await expect(page.getByText('Reintentar')).toBeVisible();
  await page.unroute(details);

  await press(page, 'Blanqueo PIN de cajeros');
  await page.getByTestId('ResetPin.button').click();
  await expect(page.getByText('¡Blanqueaste tu PIN!')).toBeVisible();
  await expect(number(page)).toHaveText(`**** **** **** ${last}`);
  await expectAccessible(page);

  await page.keyboard.press('Escape');
  for (const path of ['api/v1/debit-cards/*', 'api/v1/debit-cards/*/details'])
    await bank.fault({ method: 'GET', path, status: 500, times: 99 });
  await press(page, 'Blanqueo PIN de cajeros');
  await page.getByTestId('ResetPin.button').click();
  await expect(page.getByText('¡Blanqueaste tu PIN!')).toBeVisible();
  await expect(page.getByText(/^\d\d\/\d\d$/)).toBeVisible(); // the expiry date, which can't be loaded again
  await bank.heal();
  await page.getByTestId('PinReset.button').click();
  await expect(page.getByRole('application', { name: 'Mapa' }).getByRole('button').first()).toBeVisible();
  await page.goBack();
  await expect(number(page)).toBeVisible();
  await page.goBack();
  await expect(title(page, 'Tarjeta de Débito')).toBeVisible();
  await expect(title(page, 'Tarjeta Virtual')).toBeHidden();
  await expect(page.getByText(`**** ${last}`)).toBeVisible();
});

test('the card that renews a plastic one is activated from the tab, and then gets the new PIN', async ({
  page,
  bank,
}) => {
  await openCardsTab(page, 'renovada');
  const last = await digitsOf(bank, 'renovada');
  await expect(page.getByTestId('SmallDebitCard.buttonCard')).not.toContainText(last);
  await expectAccessible(page);
  await press(page, 'Seguir envío');
  await expect(page.getByText(/^Se entregará en/)).toBeVisible();
  await page.goBack();
  await press(page, 'Activar');
  await page.getByTestId('ActivateDebitPrompt.button').click();
  await page.getByTestId('SecondFactorModal.input').fill(last);
  await page.getByTestId('ActivateDebitScreen.buttonConfirm').click();
  // The bank may list the old card as active for a while.
  await bank.fault({ method: 'GET', path: 'api/v1/debit-cards/*', status: 500, times: 99 });
  await press(page, 'Aceptar');
  await page.getByTestId('ActivatedNotice.button').click();
  await expect(number(page)).toHaveText(`**** **** **** ${last}`);
  await press(page, 'Blanqueo PIN de cajeros');
  await page.getByTestId('ResetPin.button').click();
  await expect(page.getByText('¡Blanqueaste tu PIN!')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(page.getByTestId('SmallDebitCard.buttonCard')).toContainText(last);
  await expect(page.getByRole('button', { name: 'Activar' })).toBeHidden();
});

test('a virtual card shows its number only on request, and once reported as lost it is replaced everywhere', async ({
  page,
  bank,
}) => {
  await openCardsTab(page, 'sindolares');
  await openCard(page);
  const face = number(page);
  await expect(face).toHaveText(/^\*{4} \*{4} \*{4} \d{4}$/);
  const last = (await face.innerText()).slice(-4);
  await page.getByRole('switch', { name: 'Mostrar datos' }).click();
  await expect(face).toHaveText(new RegExp(`^(\\d{4} ){3}${last}$`));
  const whole = (await face.innerText()).replaceAll(' ', '');
  await press(page, 'Solicitar tarjeta');
  await press(page, 'Solicitar');
  await expect(title(page, 'Solicitud de Tarjeta de Débito')).toBeVisible();
  await page.goBack();
  await expect(title(page, 'Tarjeta de débito')).toBeVisible();
  await expect(face).toHaveText(`**** **** **** ${last}`);
  const kept = await page.evaluate(() => `${location.href} ${JSON.stringify({ ...localStorage })}`);
  const told = await (await fetch(`${bank.url}/sandbox/events`)).text();
  expect(kept + told).not.toContain(whole);

  const report = async () => {
    await press(page, 'Denunciar robo o extravío');
    await page.getByTestId('ReportVirtualCard.button').dblclick();
    await page.getByTestId('VirtualCardReported.button').click();
  };
  await report();
  await expect(face).not.toHaveText(`**** **** **** ${last}`);
  await expect(page.getByText(/Estamos generando tu código/)).toBeVisible();
  const next = (await face.innerText()).slice(-4);
  await face.click();
  await expect(page.getByText('$ 1.200.000')).toBeVisible();
  await page.keyboard.press('Escape');
  await report(); // reports the replacement, too
  await expect(face).not.toHaveText(`**** **** **** ${next}`);
  expect((await bank.requests('api/v1/debit-cards', 'PUT')).map(({ status }) => status)).toEqual([200, 200]);
  const now = (await face.innerText()).slice(-4);
  await bank.fault({ method: 'GET', path: 'api/v1/debit-cards/*', status: 500 });
  await page.goBack(); // the tab still knows the first card only
  await inFront(page.getByText('Reintentar')).click();
  await expect(page.getByText(`**** ${now}`)).toBeVisible();
});

test('a card can be reported as lost though its data and the credit cards don’t load', async ({ page }) => {
  await holdBack(page, /api\/v1\/(credit-cards\?|debit-cards\/[^/]+\/details)/, { times: 99 });
  await openCardsTab(page, 'sindolares');
  await openCard(page);
  await press(page, 'Denunciar robo o extravío');
  await page.getByTestId('ReportVirtualCard.button').click();
  await expect(page.getByTestId('VirtualCardReported.button')).toBeVisible();
});

test('a slow debit card appears although customers go on refreshing the page while the credit cards hang', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/credit-cards', times: 99, delayMs: 600_000 });
  await openCardsTab(page, 'sindolares');
  const card = page.getByTestId('SmallDebitCard.buttonCard');
  await expect(card).toBeVisible();
  await bank.fault({ path: 'api/v1/debit-cards/*', times: 99, delayMs: 3000 });
  const refresh = () => swipe(page, page.getByTestId('CardsMainScreen'), { y: 300 });
  await refresh();
  await expect(card).toBeHidden();
  await expect(async () => {
    await refresh();
    await expect(card).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000, intervals: [100] });
});

test('a customer with too little money for a card reads how to deposit some, and too many reports are refused', async ({
  page,
}) => {
  await openCardsTab(page, 'denuncias');
  await openCard(page);
  await press(page, 'Solicitar tarjeta');
  await inFront(page.getByText('¿Cómo ingreso dinero a mi cuenta?')).click();
  await expect(page.getByText('DENUNCIAS.PESOS.LUMO')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Aceptar');
  await press(page, 'Denunciar robo o extravío');
  await page.getByTestId('ReportVirtualCard.button').click();
  await expect(page.getByText('Superaste el límite de denuncias de tu tarjeta virtual')).toBeVisible();
});

test('the cards tab can reload what failed, and never shows the previous customer’s cards', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await bank.fault({ path: 'api/v1/credit-cards', status: 500 });
  await page.goto('/');
  await logIn(page, 'mejora');
  await page.getByTestId('CreditCardTabStack.TabButton').click();
  await inFront(page.getByText('Cargar de nuevo')).click();
  const tile = page.getByTestId(/^SmallCreditCard.buttonCard/);
  await expect(tile).toContainText('Límite disponible');
  await expect(page.getByText('Pedí la tarjeta Zafir.')).toBeVisible();

  await page.clock.fastForward('05:01');
  await logIn(page, 'amigo');
  await page.getByTestId('CreditCardTabStack.TabButton').click();
  await expect(title(page, 'Tarjeta Virtual')).toBeVisible();
  await expect(page.getByText(/Para ofrecerte una tarjeta de crédito/)).toBeVisible();
  await expect(tile).toBeHidden();
});
