import type { Page } from '@playwright/test';

import { expectAccessible } from './expectAccessible.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';
import { askForCrypto, confirmTrade, followCryptoLink, openCrypto, trade } from './openCrypto.ts';
import { swipe } from './swipe.ts';
import { tryAgain } from './tryAgain.ts';
import { wordsOf } from './wordsOf.ts';

const confirmed = async (bank: PracticeBank) =>
  (await bank.requests()).filter(({ path }) => /crypto\/confirm-/.test(path)).map(({ status }) => status);

/** Returns the figure with this name on the confirmation. */
const figure = async (page: Page, name: string) =>
  (await page.getByTestId('CryptoExchangeConfirmScreen').getByText(name).locator('+ *').textContent()) ?? '';

test('after buying and selling coins, the balance, holding, movement and receipt agree', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/crypto/guides', status: 500 });
  await openCrypto(page);
  await page.getByText('Reintentar').click();
  await expect(page.getByTestId('CryptoMainScreen.learningVideos')).toBeVisible();
  await expect(page.getByText('Saldo en cuenta: ARS 845.320,75')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: /Litecoin/ }).click();
  await expect(page.getByText('LTC 0,00')).toBeVisible();
  await page.getByRole('radio', { name: '6 Meses' }).click();
  await expect(page.getByRole('radio', { name: '6 Meses' })).toBeChecked();
  await expectAccessible(page);

  await trade(page, 'Comprar', '300000,01');
  const coins = await figure(page, 'Monto estimado a acreditar');
  expect(await figure(page, 'Monto a debitar')).toBe('ARS 300.000,01');
  await expectAccessible(page);
  await confirmTrade(page);
  await expect(page.getByText('¡Tu compra de Criptomoneda fue éxitosa!')).toBeVisible();
  const download = page.waitForEvent('download');
  await page.getByTestId('CryptoExchangeDoneScreen.buttonShare').click();
  expect(await wordsOf(await download)).toEqual(
    expect.arrayContaining(['Compra de criptomonedas', `${coins.split(' ')[1]} LTC`, '$ 300.000,01']),
  );

  await page.getByText('Realizar otra operación').click();
  await expect(page.getByText('Saldo en cuenta: ARS 545.320,74')).toBeVisible();
  await page.getByRole('button', { name: /Litecoin/ }).click();
  await expect(page.getByText(`${coins}0`)).toBeVisible(); // nine decimals
  await expect(
    page.getByTestId('CurrencyHomeScreen').getByText(coins.split(' ')[1] ?? '', { exact: true }),
  ).toBeVisible();

  const amount = `${coins.split(' ')[1]?.replace(',', '.')}9`; // more decimals than an order can have
  await bank.fault({ path: 'api/v1/crypto/balances', times: 99, fields: { amount } });
  await inFront(page.getByRole('button', { name: 'Vender', exact: true })).click();
  await page.getByTestId('CalculatorForm.destinationInput').fill('500'); // just the minimum
  await bank.fault({ path: 'api/v1/crypto/prepare-sale-order', status: 422 });
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await expect(page.getByText('El monto mínimo para vender es ARS 500,00')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await expect(page.getByTestId('CryptoExchangeConfirmScreen')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Usar todo' }).click();
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  expect(await figure(page, 'Monto a debitar')).toBe(coins);
  const pesos = await figure(page, 'Monto estimado a acreditar');
  await confirmTrade(page);
  await expect(page.getByText('¡Tu venta de Criptomoneda fue éxitosa!')).toBeVisible();
  await expect(page.getByText(pesos.split(' ')[1] ?? '', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Finalizar' }).click();
  const inCents = (text: string) => Number(text.replace(/\D/g, ''));
  const balance = (54_532_074 + inCents(pesos)) / 100;
  await expect(
    page.getByText(balance.toLocaleString('es-AR', { minimumFractionDigits: 2 }), { exact: true }),
  ).toBeVisible();
  expect(await confirmed(bank)).toEqual([200, 200]);
});

test('the first purchase of coins requires accepting three terms, and an expired price buys nothing', async ({
  page,
  bank,
}) => {
  await openCrypto(page, 'amigo');
  await page.getByRole('button', { name: /USD Coin/ }).click();
  await inFront(page.getByRole('button', { name: 'Comprar', exact: true })).click();
  await page.getByTestId('CalculatorForm.originInput').fill('500');
  await expect(page.getByText('El monto mínimo para comprar es ARS 1.000,00')).toBeVisible();
  await page.getByTestId('CalculatorForm.originInput').fill('152000,01');
  await expect(page.getByText('Saldo insuficiente')).toBeVisible();
  await expect(page.getByTestId('CalculatorForm.buttonContinue')).toBeDisabled();
  await page.getByTestId('CalculatorForm.originInput').fill('20000');
  await bank.fault({ path: 'api/v1/crypto/user/has-signed-terms', body: '' }); // an empty answer means no
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await page.getByTestId('CryptoBuyScreen.modalCryptoId').getByRole('button', { name: 'Continuar' }).click();

  const goOn = page.getByTestId('CryptoTermsAndCondMainScreen.buttonContinue');
  for (const terms of [/uso Ripio/, /Inversión Cripto/, /Perfil de riesgo/]) {
    await expect(goOn).toBeDisabled();
    await inFront(page.getByRole('button', { name: terms })).click();
    await page.getByRole('checkbox', { name: 'Acepto los términos y condiciones' }).click();
    await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  }
  await goOn.click();

  await expect(page.getByText('Precio asegurado por 30 segundos')).toBeVisible();
  await bank.clock(new Date(Date.now() + 60_000));
  await confirmTrade(page);
  await expect(page.getByText('Tiempo excedido')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('¡Podés comprar cripto desde ARS 1.000,00!')).toBeVisible();
  await expect(page.getByText('$152.000,00')).toBeVisible();
  expect(await confirmed(bank)).toEqual([409]);
});

test('the limits for coins are shown and enforced, and a price that arrives after Back opens nothing', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/crypto/limits', status: 500 }); // fails once: the next page loads the limits again
  await bank.fault({ path: 'api/v1/crypto/rates', fields: { saleRate: null, assetVariation: null } });
  await openCrypto(page);
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('ARS -')).toBeVisible(); // nobody knows what coins without a price are worth
  await page.getByRole('button', { name: /Litecoin/ }).click();
  await page.getByTestId('CurrencyHomeScreen.buttonLimits').click();
  await expect(page.getByText('* Hasta ARS 500.000 por día')).toBeVisible();
  await page.keyboard.press('Escape');

  const letGo = await holdBack(page, /prepare-purchase-order/);
  await inFront(page.getByRole('button', { name: 'Comprar', exact: true })).click();
  const pesos = page.getByTestId('CalculatorForm.originInput');
  await pesos.fill('500000,01');
  await expect(page.getByText('Límite diario superado. Disponible ARS 500.000,00')).toBeVisible();
  await pesos.fill('500000');
  const asked = page.waitForRequest(/prepare-purchase-order/);
  await page.getByTestId('CalculatorForm.buttonContinue').click();
  await asked;
  await inFront(page.getByTestId('Header.back')).click();
  await expect(inFront(page.getByText('Mi saldo en Litecoin'))).toBeVisible();
  const answered = page.waitForResponse(/prepare-purchase-order/);
  letGo();
  await (await answered).finished();
  await inFront(page.getByRole('button', { name: 'Vender', exact: true })).click();
  await expect(inFront(page.getByText('Saldo: LTC 0,00'))).toBeVisible();
});

test('coins can be bought, but not sold, while nobody can say what the customer holds', async ({
  page,
  bank,
}) => {
  await bank.fault({ path: 'api/v1/crypto/balances', status: 500, times: 99 });
  await bank.fault({ path: 'api/v1/crypto/guides', status: 500 });
  await openCrypto(page);
  await bank.fault({ path: 'api/v1/crypto/guides', delayMs: 600_000 });
  await page.getByText('Reintentar').last().click(); // loads the videos, which must not cover the coins
  await page.getByRole('button', { name: /Litecoin/ }).click();
  const buy = inFront(page.getByRole('button', { name: 'Comprar', exact: true }));
  const sell = inFront(page.getByRole('button', { name: 'Vender', exact: true }));
  await expect(page.getByTestId('CurrencyHomeScreen').getByText('Reintentar')).toBeVisible();
  await expect(page.getByText('LTC 0,00')).toBeHidden();
  await expect(buy).toBeEnabled();
  await expect(sell).toBeDisabled();
  await tryAgain(bank, page.getByTestId('CurrencyHomeScreen').getByText('Reintentar'));
  await expect(sell).toBeEnabled();
  await inFront(page.getByTestId('Header.back')).click();
  await expect(page.getByText('Tenencia estimada')).toBeVisible();
});

test('the crypto screen only opens for customers who may trade coins', async ({ page, bank }) => {
  const coins = page.getByTestId('CryptoMainScreen');
  await page.goto('/');
  await logIn(page);
  await followCryptoLink(page);
  await page.getByTestId('Header.back').last().click();
  await askForCrypto(page);
  await expect(coins).toBeHidden();
  await followCryptoLink(page);
  await expect(page.getByText('Aprendé sobre Cripto')).toBeVisible();

  // The bank closes this area while the customer is there. Pulling the page down tells them.
  await bank.flow('crypto_access', false);
  await expect(page.getByTestId('ContainerParent.loader')).toBeHidden();
  await swipe(page, coins, { y: 300 });
  await expect(page.getByText('¡Atención Lumer!')).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(coins).toBeHidden();

  // The limits fail to load while the notice is open, and leave it there.
  const letFail = await holdBack(page, /crypto\/limits/, { status: 500 });
  await page.getByText('Tu primera cripto, desde $1.000').click();
  await expect(page.getByText('¡Atención Lumer!')).toBeVisible();
  const failed = page.waitForResponse(/crypto\/limits/);
  letFail();
  await failed;
  await page.getByRole('button', { name: 'Aceptar' }).click();
  await expect(coins).toBeHidden();
  await bank.flow('crypto_access', true);

  // After another customer's login, the app must ask the bank again whether they may trade coins.
  await page.getByTestId('Header.back').last().click();
  await inFront(page.getByRole('button', { name: 'Tu perfil' })).click();
  await page.getByRole('button', { name: 'Cerrar sesión' }).click();
  await page.getByRole('button', { name: 'Sí' }).click();
  await logIn(page, 'sindolares');
  await askForCrypto(page);
  await followCryptoLink(page);
  await page.getByTestId('Header.back').last().click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await expect(coins).toBeHidden();
});

test('a guide video about crypto plays to its end, and can be played again', async ({ page }) => {
  await openCrypto(page);
  await page.getByRole('button', { name: '¿Cómo vender?' }).click();
  const film = page.locator('video');
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(time).toBeGreaterThan(0.5);
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 1;
  });
  await page.getByRole('button', { name: 'Ver de nuevo' }).click();
  await expect.poll(time).toBeLessThan(10);
  await expect.poll(time).toBeGreaterThan(0.5);
  await expect(page.getByRole('button', { name: 'Ver de nuevo' })).toBeHidden();
});
