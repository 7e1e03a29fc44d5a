import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { openCard } from './openCard.ts';
import { openCardsTab } from './openCardsTab.ts';
import { tryAgain } from './tryAgain.ts';

const ask = (page: Page) => page.getByTestId('BenefitsRequestFooter.button');
const method = (page: Page) => page.getByTestId('CreditCardRequestStep1.buttonContinue');
const address = (page: Page) => page.getByTestId('CreditCardRequestStep2.buttonContinue');
const confirm = (page: Page) => page.getByTestId('CreditCardRequestStep3.buttonConfirm');
const activate = (page: Page) => page.getByTestId('ActivateCreditCardScreen.buttonActivate');
const digits = (page: Page) => page.getByTestId('SecondFactorModal.input');

/** Logs in and opens the benefits of the card that the home offers. */
async function openOffer(page: Page, customer: string) {
  await page.goto('/');
  await logIn(page, customer);
  await page
    .getByRole('button', { name: /pedila|pedirla/i })
    .first()
    .click();
  await expect(ask(page)).toBeVisible();
}

async function accept(page: Page) {
  await page.getByRole('checkbox', { name: 'Acepto los términos y condiciones' }).click();
}

const requests = (bank: PracticeBank, path = 'api/v1/credit-cards') => bank.requests(path, 'POST');

/** Returns the last digits of the new card, which the bank has sent to the customer. */
async function lastDigits(bank: PracticeBank, customer: string) {
  const texts = (await bank.outbox(customer)).map(({ text }) => /terminada en (\d{4})/.exec(text)?.[1]);
  return texts.find(Boolean) ?? '';
}

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);

test('a customer requests and activates a first credit card, and another customer sees nothing of it', async ({
  page,
  bank,
}) => {
  await openOffer(page, 'oferta');
  await expectAccessible(page);
  await page.getByRole('radio', { name: /Zafir/ }).click();
  await expect(page.getByText('Beneficios Plan Zafir')).toBeVisible();
  await expect(page.getByText('Plan Mensual Zafir')).toBeVisible();
  await page.getByRole('radio', { name: /Green/ }).click();
  await expect(page.getByText('Plan Mensual Green')).toBeVisible();
  await ask(page).click();
  await page.getByRole('radio', { name: /Pago mínimo/ }).click();
  await method(page).click();
  await address(page).click();
  await expect(confirm(page)).toBeDisabled();
  await accept(page);
  await expectAccessible(page);
  await confirm(page).dblclick();
  await expect(page.getByText('¡Se realizó el pedido de tu tarjeta!')).toBeVisible();
  expect(await requests(bank)).toMatchObject([
    {
      status: 200,
      body: { segment: 'STANDARD', paymentType: 'AUTOMATIC_DEBIT', automaticDebit: { debitSize: 'MINIMUM' } },
    },
  ]);
  await page.goBack();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await page.getByTestId('notificationsBell').first().click();
  await expect(page.getByTestId('notificationList')).toBeVisible(); // no longer the offer of that card

  await page.goto('/');
  await logIn(page, 'mejora');
  await expect(page.getByText('ESTEBAN', { exact: true })).toBeVisible();
  await expect(page.getByText(/Más beneficios exclusivos/)).toBeVisible(); // the offer, not the other customer's request

  await bank.clock(inDays(4));
  await openCard(page, 'oferta');
  await page.getByRole('button', { name: 'Activar' }).click();
  await digits(page).fill('000');
  await expect(activate(page)).toBeDisabled();
  await digits(page).fill('0000');
  await activate(page).click();
  await expect(page.getByText('El código es incorrecto')).toBeVisible();
  await digits(page).fill(await lastDigits(bank, 'oferta'));
  await activate(page).dblclick();
  await expect(page.getByText('¡Activaste tu tarjeta!')).toBeVisible();
  await page.getByTestId('CreditCardActivationDoneScreen.buttonFinish').click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();

  await openCard(page, 'oferta'); // the bank still calls the card inactive, but the app remembers
  await expect(page.getByText('¡Activaste tu tarjeta!')).toBeVisible();
});

test('an upgraded card is sent to a new address, which the customer can still correct', async ({
  page,
  bank,
}) => {
  await openOffer(page, 'mejora');
  await ask(page).click();
  await page.getByRole('radio', { name: 'Otra dirección' }).click();
  const goOn = page.getByTestId('CreditCardRequestAddress.buttonContinue');
  const choose = async (field: string, name: string) => {
    await page.getByTestId(field).click();
    await page.getByRole('button', { name, exact: true }).click();
  };
  await bank.fault({ path: 'api/v1/values/country/80/provinces/*/localities', status: 500, times: 99 });
  await choose('CreditCardRequestAddress.type', 'Domicilio laboral');
  await choose('AddressInput.province', 'Buenos Aires');
  await page.getByTestId('AddressInput.locality').click();
  await tryAgain(bank, inFront(page.getByText('Reintentar')));
  await page.getByRole('button', { name: 'La Plata', exact: true }).click();
  await page.getByTestId('AddressInput.street').fill('Los Aromos');
  await page.getByTestId('AddressInput.streetNumber').fill('1482');
  await page.getByTestId('AddressInput.postalCode').fill('187');
  await expect(goOn).toBeDisabled();
  await page.getByTestId('AddressInput.postalCode').fill('1878');
  await expect(goOn).toBeEnabled();
  await choose('AddressInput.province', 'Córdoba'); // clears the town, since La Plata isn't in Córdoba
  await expect(goOn).toBeDisabled();
  await choose('AddressInput.province', 'Buenos Aires');
  await choose('AddressInput.locality', 'La Plata');
  await goOn.click();
  await expect(page.getByText('Los Aromos 1482, La Plata, Buenos Aires')).toBeVisible();

  const upgrade = { method: 'POST', path: 'api/v1/credit-cards/upgrade-tc' };
  await accept(page);
  await bank.fault({ ...upgrade, status: 400 });
  await confirm(page).click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.getByTestId('AddressInput.streetNumber').fill('1428');
  await goOn.click();
  await expect(page.getByText('Los Aromos 1428, La Plata, Buenos Aires')).toBeVisible();

  await accept(page);
  await bank.fault({ ...upgrade, drop: true, next: { ...upgrade, status: 422 } });
  for (const _ of ['lost', 'refused, perhaps for another reason than the lost one']) {
    await confirm(page).click();
    await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible();
    await page.keyboard.press('Escape');
  }
  await confirm(page).click();
  await expect(page.getByText('¡Se realizó el pedido de tu tarjeta!')).toBeVisible();
  const type = { addressType: 'LABORAL' };
  expect(await requests(bank, 'api/v1/addresses')).toMatchObject([
    { status: 200, body: { address: { ...type, gateNumber: '1428' } } },
    { status: 200, body: { address: { ...type, gateNumber: '1482' } } },
  ]);

  await openCard(page, 'mejora'); // the bank still offers the upgrade, but the app remembers the request
  await expect(page.getByText(/^Consumos al/)).toBeVisible();
  await expect(page.getByText('Upgrade disponible')).toBeHidden();
});

test('a card request refused because of one with other data, whose answer got lost, says so', async ({
  page,
  bank,
}) => {
  await openOffer(page, 'oferta');
  await ask(page).click();
  await method(page).click();
  await address(page).click();
  await accept(page);
  await bank.fault({ method: 'POST', path: 'api/v1/credit-cards', drop: true, carriedOut: true });
  await confirm(page).click();
  await expect(page.getByText('No sabemos si tu operación se hizo')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.goBack();
  await page.getByRole('radio', { name: /Pago manual/ }).click();
  await method(page).click();
  await address(page).click();
  await accept(page);
  await confirm(page).click();
  await expect(page.getByText(/Tu Green American Express está en proceso/)).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('a customer who has cancelled a card can request a new one and activate it', async ({ page, bank }) => {
  await openOffer(page, 'saldada');
  await ask(page).click();
  await method(page).click();
  await address(page).click();
  await accept(page);
  await confirm(page).click();
  await expect(page.getByText('¡Se realizó el pedido de tu tarjeta!')).toBeVisible();

  await bank.clock(inDays(4));
  await openCardsTab(page, 'saldada');
  await expect(page.getByText('Historial de tu tarjeta')).toBeVisible();
  await page.getByRole('button', { name: 'Activar' }).click();
  await digits(page).fill(await lastDigits(bank, 'saldada'));
  await activate(page).click();
  await expect(page.getByText('¡Activaste tu tarjeta!')).toBeVisible();
});

test('customers who have cancelled a card read about the one that they are offered', async ({ page }) => {
  await openOffer(page, 'bajazafir');
  await expect(page.getByText('Beneficios Plan Zafir')).toBeVisible();
  await ask(page).click();
  await expect(method(page)).toBeVisible();
});

test('an offer whose card the bank doesn’t list says so, instead of opening an empty page', async ({
  page,
  bank,
}) => {
  await bank.fault({ method: 'GET', path: 'api/v1/credit-cards', times: 99, body: [] });
  await page.goto('/');
  await logIn(page, 'oferta');
  await page.getByRole('button', { name: /pedirla/ }).click();
  await expect(page.getByText('Ocurrió un problema al obtener información')).toBeVisible();
});

test('a new card can be activated by customers with two other cards', async ({ page, bank }) => {
  const card = (digits: string, status: string, segment: string) => ({
    token: digits,
    status,
    segment,
    detail: { mask: `*${digits}` },
  });
  await bank.fault({
    method: 'GET',
    path: 'api/v1/credit-cards',
    times: 99,
    body: [
      card('1111', 'PENDING_ACTIVATION', 'BLACK'),
      card('2222', 'APPROVED', 'STANDARD'),
      card('3333', 'APPROVED', 'STANDARD'),
    ],
  });
  await bank.fault({ path: 'api/v1/credit-cards/credit-card-active', body: {} });
  await openCard(page, 'zafir');
  await expect(page.getByRole('button', { name: 'Activar' })).toBeVisible();
  await openCardsTab(page, 'zafir');
  await page.getByRole('button', { name: 'Activar' }).click();
  await digits(page).fill('1111');
  await activate(page).click();
  await expect(page.getByText('¡Activaste tu tarjeta!')).toBeVisible();
});

test('a card can be activated though the bank still lists it as being made, without its number', async ({
  page,
  bank,
}) => {
  const last = await lastDigits(bank, 'dolarbloqueado');
  await bank.fault({
    path: 'api/v1/credit-cards',
    times: 99,
    fields: { status: 'IN_PROGRESS', mask: null, detail: null },
  });
  await openCardsTab(page, 'dolarbloqueado');
  await page.getByRole('button', { name: 'Activar' }).click();
  await digits(page).fill('0000');
  await activate(page).click();
  await expect(page.getByText('El código es incorrecto')).toBeVisible();
  await digits(page).fill(last);
  await activate(page).click();
  await page.getByTestId('CreditCardActivationDoneScreen.buttonFinish').click();
  await expect(page.getByText('Tu tarjeta está activa')).toBeVisible();
});
