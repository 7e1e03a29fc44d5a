import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { askForCrypto, followCryptoLink, trade } from './openCrypto.ts';
import { setHidden } from './setHidden.ts';

const press = (page: Page, name: string) =>
  inFront(page.getByRole('button', { name, exact: true }))
    .first()
    .click();
const enter = (page: Page, field: string, text: string) => page.getByTestId(field).fill(text);
const goOn = (page: Page, button: string) => page.getByTestId(button).click();

/** The pages from which money leaves. Each function goes up to the page after the amount. */
const payments: Record<string, (page: Page) => Promise<unknown>> = {
  async 'a phone'(page) {
    await press(page, 'Recargas');
    await press(page, 'Nueva carga');
    await press(page, 'Zorzal');
    await enter(page, 'AddPhoneScreen.inputNumber', '3515550199');
    await goOn(page, 'AddPhoneScreen.buttonContinue');
    await press(page, '$1.500');
    await expect(page.getByTestId('ConfirmScreen')).toBeVisible();
  },
  async 'a typed bill'(page) {
    await press(page, 'Servicios');
    await page.getByTestId('OpenSearchBox').click();
    await enter(page, 'ServiceSearchBox', 'Telefonía del Valle');
    await page.getByRole('button', { name: 'Telefonía del Valle' }).last().click();
    await enter(page, 'InputServiceIdentificationScreen.inputNumber', '1145670000');
    await goOn(page, 'InputServiceIdentificationScreen.buttonContinue');
    await enter(page, 'PaymentScreenFinalMoneyInput', '1500');
    await goOn(page, 'InputPaymentAmountScreen.buttonContinue');
    await expect(page.getByText(/845\.320,75/).last()).toBeVisible();
  },
  async 'a transfer'(page) {
    await page.getByRole('tab', { name: 'Transferir' }).click();
    await page
      .getByRole('button', { name: /^Repetir/ })
      .first()
      .click();
    await expect(page.getByTestId('TransferScreen').getByText(/845\.320,75/)).toBeVisible();
    await enter(page, 'TransferScreen.inputAmount', '1500');
    await goOn(page, 'TransferScreen.buttonContinue');
  },
  async cash(page) {
    await goOn(page, 'HomeMainButtons.buttonMoreActions');
    await press(page, 'Extracción sin tarjeta');
    await press(page, 'Extraer');
    await press(page, 'Extraer para mí');
    await enter(page, 'inputExtraction', '1500');
    await goOn(page, 'continueExtraction');
    await expect(page.getByRole('button', { name: 'Enviar código' })).toBeVisible();
  },
  async 'a coin'(page) {
    await askForCrypto(page);
    await followCryptoLink(page);
    await page.getByTestId('CryptoMainScreen.buttonLTC').click();
    await trade(page, 'Comprar', '20000');
    await expect(page.getByTestId('CryptoExchangeConfirmScreen')).toBeVisible();
  },
  async 'a fund'(page) {
    await press(page, 'Inversiones');
    await page.getByTestId('investmentFunds').click();
    await page.getByTestId('HoldingCard.14296').click();
    await page.getByTestId('FciMyFundScreen.invest').click();
    await enter(page, 'FciEnterAmountInvestScreen.amount', '1500');
    await goOn(page, 'FciEnterAmountInvestScreen.continue');
    await expect(page.getByTestId('ConfirmScreen')).toBeVisible();
  },
};

for (const [what, pay] of Object.entries(payments)) {
  test(`money that has arrived since the login pays ${what}`, async ({ page, bank }) => {
    await page.addInitScript(() => localStorage.setItem('showInfoTransfer', '1'));
    await bank.fault({ path: 'api/v1/account/products', times: 99, fields: { countableBalance: 10 } });
    await page.goto('/');
    await logIn(page);
    await bank.heal();
    await pay(page);
  });
}

test('money that customers fetch from another app can pay once they are back', async ({ page, bank }) => {
  const charge = async () => {
    await goOn(page, 'AddPhoneScreen.buttonContinue');
    await press(page, '$1.500');
  };
  await page.clock.install();
  await bank.fault({ path: 'api/v1/account/products', times: 99, fields: { countableBalance: 10 } });
  await page.goto('/');
  await logIn(page);
  await press(page, 'Recargas');
  await press(page, 'Nueva carga');
  await press(page, 'Zorzal');
  await enter(page, 'AddPhoneScreen.inputNumber', '3515550199');
  await charge();
  await expect(page.getByText('Saldo insuficiente')).toBeVisible();
  await page.keyboard.press('Escape');

  await setHidden(page, true);
  await bank.heal();
  await page.clock.fastForward(6000);
  const isTold = page.waitForResponse(/account\/products/, { timeout: 20_000 });
  await setHidden(page, false);
  await isTold;
  await charge();
  await expect(page.getByTestId('ConfirmScreen')).toBeVisible();
});
