import type { Locator, Page } from '@playwright/test';

import { drawCode } from './camera/drawCode.ts';
import { seeing } from './camera/film.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inApp } from './inApp.ts';
import { inFront } from './inFront.ts';
import { fillLogin, logIn } from './logIn.ts';
import { openFunds } from './openFunds.ts';
import { openInvestments } from './openInvestments.ts';
import { openTransfers } from './openTransfers.ts';
import { confirm, goOn, payWith } from './payShop.ts';
import { swipe } from './swipe.ts';
import { wordsOf } from './wordsOf.ts';

test.use(seeing({ width: 1280, height: 960 }, async () => [await drawCode('lumo-qr:supermercado:1')]));

const press = (page: Page, name: string | RegExp) =>
  inFront(page.getByRole('button', { name })).first().click();
const back = (page: Page) => page.getByTestId('Header.back').last().click();
const destination = (page: Page) =>
  inFront(page.getByTestId('InputContactInformationScreen.inputInformation'));

/** Covers the page as a link does. */
const cover = (page: Page) =>
  inApp(page, 'navigationRef', 'navigate', 'TransferStack', { screen: 'InputContactInformationScreen' });

/** Lets a late answer arrive, and gives the app time to react to it. */
async function answer(page: Page, held: RegExp, letGo: () => void) {
  const answered = page.waitForResponse(held);
  letGo();
  await answered;
  await page.waitForTimeout(1000);
}

type Left = {
  held: RegExp;
  calls?: number;
  status?: number;
  come: (page: Page) => Promise<unknown>;
  ask: (page: Page) => Promise<unknown>;
  leave: (page: Page) => Promise<unknown>;
  /** What stays visible. */
  sees: (page: Page) => Locator;
};

const LEFT: Record<string, Left> = {
  'an order for a fund': {
    held: /investor-profile|flows-status/,
    calls: 3,
    async come(page) {
      await openFunds(page, 'inversora');
      await page.getByTestId('InvestmentAmountComponent').click();
      await page.getByTestId('FundRow.14296').waitFor();
    },
    async ask(page) {
      await page.getByTestId('FundRow.14296').click();
      await page.getByTestId('FciFundScreen.invest').click();
    },
    leave: back,
    sees: (page) => page.getByTestId('FundRow.14296'),
  },
  'a receipt that fails': {
    held: /transfer-ticket/,
    status: 500,
    async come(page) {
      await page.goto('/');
      await logIn(page);
      await press(page, 'Tu perfil');
      await press(page, 'Comprobantes');
      await page.getByRole('tab', { name: 'Transferencias' }).click();
    },
    ask: (page) => press(page, /\$/),
    leave: back,
    sees: (page) => page.getByRole('button', { name: 'Comprobantes' }),
  },
  'terms that fail': {
    held: /tyc-dollar-mep-account/,
    status: 500,
    async come(page) {
      await openInvestments(page, 'amigo');
      await page.getByTestId('blueDollar').click();
    },
    ask: (page) => page.getByRole('link', { name: /condiciones/ }).click(),
    leave: back,
    sees: (page) => page.getByTestId('blueDollar'),
  },
  'an application with the address of a customer': {
    held: /validations\/email/,
    async come(page) {
      await page.goto('/');
      await page.getByTestId('RootScreen.createAccount').click();
      await page.getByTestId('PreOB.email').fill('cliente@correo.example');
    },
    ask: (page) => page.getByTestId('PreOB.sendEmail').click(),
    leave: (page) => page.getByText('Ya soy usuario').click(),
    sees: (page) => page.getByTestId('LoginScreen.inputUsername'),
  },
  'a balance that fails to refresh': {
    held: /account\/products/,
    status: 500,
    async come(page) {
      await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
      await page.goto('/');
      await logIn(page);
    },
    ask: (page) => swipe(page, page.getByTestId('QuotationsWidget.refresh'), { y: 200 }),
    leave: (page) => page.getByRole('tab', { name: 'Transferir' }).click(),
    sees: (page) => page.getByTestId('TransferScreen.buttonNewTransfer'),
  },
};

for (const [name, { held, calls = 1, come, ask, leave, sees, ...fault }] of Object.entries(LEFT))
  test(`customers who have left a page aren’t interrupted by its late answer: ${name}`, async ({ page }) => {
    await come(page);
    const letGo = await holdBack(page, held, { times: calls, ...fault });
    const asked = page.waitForRequest(held);
    await ask(page);
    await asked;
    await leave(page);
    await answer(page, held, letGo);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(inFront(sees(page))).toBeVisible();
  });

test('a past transfer’s receipt shows a loader until it can be shared', async ({ page }) => {
  await openTransfers(page);
  const amounts = inFront(page.getByText(/^\$[\d.]+,\d\d$/));
  const amount = (await amounts.nth(1).textContent()) ?? '';
  const letGo = await holdBack(page, /transfer-ticket/);
  await amounts.nth(1).click();
  const shared = page.waitForEvent('download');
  await page.getByTestId('TransferFooter.shareDidi').click();
  const loader = page.getByTestId('TransferDetailModal.loader');
  await expect(loader).toBeInViewport();
  letGo();
  expect(await wordsOf(await shared)).toContain(amount.replace('$', '$ '));
  await amounts.nth(2).click(); // the list can be used again
  await expect(page.getByTestId('TransferDetailModal')).toBeVisible();
});

test('a term that is simulated late isn’t offered for the next amount', async ({ page }) => {
  await openInvestments(page);
  await page.getByTestId('fixedTerm').click();
  await page.getByTestId('InvestmentsIntroModal.buttonContinue').click();
  await page.getByTestId('FixedTermsPendingsScreen.new').click();
  await page.getByTestId('AccountSelectorModal').getByTestId('ARS').click();
  await page.getByTestId('NewFixedTerm.amount').fill('20000');
  await page.getByTestId('NewFixedTerm.continue').click();
  await page.getByTestId('SelectFixedTermsDuration.other').click();
  await page.getByTestId('AnotherFixedTermDuration.term').fill('45');
  const letGo = await holdBack(page, /simulat/);
  await page.getByTestId('AnotherFixedTermDuration.simulate').click();
  for (let step = 0; step < 2; step += 1) await back(page);
  await page.getByTestId('NewFixedTerm.amount').fill('30000');
  await page.getByTestId('NewFixedTerm.continue').click();
  await expect(page.getByTestId('TermRow.30')).toContainText('$30.');
  await answer(page, /simulat/, letGo);
  await expect(page.getByTestId('TermRow.45')).toBeHidden();
});

test('a page that was covered while it loaded leads on once the customer is back', async ({ page }) => {
  await page.goto('/prestamos');
  const findLoans = await holdBack(page, /api\/v1\/loan/, { times: 2 });
  await fillLogin(page);
  await expect(page.getByTestId('LoanMainScreen')).toBeVisible({ timeout: 30_000 });
  await cover(page);
  await answer(page, /api\/v1\/loan/, findLoans);
  await expect(destination(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('LoansInfoScreen.simulate')).toBeVisible();
  await page.goBack();

  const signIn = await holdBack(page, /modo\/user/);
  await press(page, 'Escanear QR');
  await expect(page.getByTestId('OBModoScreen')).toBeVisible();
  await cover(page);
  await answer(page, /modo\/user/, signIn);
  await page.goBack();
  await payWith(page, /Caja de ahorro/);
  await goOn(page);
  await confirm(page);

  // Back closes the page in front, not the result below it.
  await expect(page.getByText('¡Listo!')).toBeVisible();
  await cover(page);
  await expect(destination(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('¡Listo!')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('HomeMainButtons.buttonModo')).toBeVisible();
});
