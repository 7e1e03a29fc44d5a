import type { Page } from '@playwright/test';

import { expect, test } from './fixtures.ts';
import { inFront } from './inFront.ts';
import { logIn } from './logIn.ts';

const confirm = async (page: Page, code: string) => {
  await page.getByTestId('CodeVerificator.input').fill(code);
  await page.getByTestId('StepValidationSmsScreen.button').click();
};

test.beforeEach(async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page, 'sinvalidar');
});

test('a customer corrects and validates their phone number, though the answer gets lost, and is never asked again', async ({
  page,
  bank,
}) => {
  await page.getByText('Validar ahora').click();
  await page.getByText('No, quiero modificar el número').click();
  await page.getByTestId('Phone.number').fill('5550123');
  await page.getByTestId('EnterSmsScreen.buttonContinue').click();
  await page.getByText('Intentar nuevamente').click();
  await expect(page.getByText('Intentar nuevamente')).toBeHidden();
  await page.getByTestId('Phone.number').fill('55509876');
  await page.getByTestId('EnterSmsScreen.buttonContinue').click();
  await page.getByText('Si', { exact: true }).click();

  await page.getByTestId('StepSelectCodeChannel.sms').click();
  const first = await bank.code('SMS', 'sinvalidar');
  await confirm(page, first === '0000' ? '1111' : '0000');
  await page.getByText('Intentar de nuevo').click();
  await page.getByTestId('StepSelectCodeChannel.call').click();
  await expect(page.getByText('Te lo comunicamos en una llamada al')).toBeVisible();
  await bank.fault({ path: 'api/v1/user/phone/validation/finish', drop: true, carriedOut: true });
  await confirm(page, await bank.code('SMS', 'sinvalidar'));
  await expect(page.getByText('¡Ya validamos tu teléfono!')).toBeVisible();
  await page.keyboard.press('Escape');
  await inFront(page.getByRole('button', { name: /^Tu perfil/ })).click();
  await page.getByRole('button', { name: 'Datos Personales' }).click();
  await expect(page.getByTestId('PersonalDataScreen')).toContainText('55509876');

  await page.reload();
  await logIn(page, 'sinvalidar');
  await expect(page.getByText('Últimos movimientos').first()).toBeVisible();
  await expect(page.getByText('Validar ahora')).toBeHidden();
});

test('a customer who gets no code can request it twice more, and is then offered help', async ({ page }) => {
  await page.getByText('Validar ahora').click();
  await page.getByText('Sí, es correcto').click();
  for (const _ of [1, 2]) {
    await page.getByTestId('StepSelectCodeChannel.sms').click();
    await expect(page.getByTestId('CodeVerificator.input')).toBeVisible();
    await expect(page.getByText('Reintentar')).toBeHidden();
    await page.clock.runFor(51_000);
    await page.getByText('Reintentar').click();
  }
  await page.getByTestId('StepSelectCodeChannel.sms').click();
  await expect(page.getByTestId('CodeVerificator.input')).toBeVisible();
  await page.clock.runFor(51_000);
  await expect(page.getByText('WhatsApp')).toBeVisible();
  await expect(page.getByText('Reintentar')).toBeHidden();
});

test('a customer whose own number the bank refuses is offered help after the second try', async ({
  page,
  bank,
}) => {
  await page.getByText('Validar ahora').click();
  await page.getByText('Sí, es correcto').click();
  const refusal = { status: 409, body: { message: 'ONBOARDED_PHONE' } };
  await bank.fault({ path: 'api/v1/user/phone/validation/start', times: 2, ...refusal });
  await page.getByTestId('StepSelectCodeChannel.sms').click();
  await page.getByText('Aceptar').click();
  await expect(page.getByText('WhatsApp')).toBeHidden();
  await page.getByText('Modificar número de teléfono').click();
  await page.getByTestId('EnterSmsScreen.buttonContinue').click();
  await page.getByText('Si', { exact: true }).click();
  await inFront(page.getByTestId('StepSelectCodeChannel.call')).click();
  await page.getByText('Aceptar').click();
  await expect(inFront(page.getByText('WhatsApp'))).toBeVisible();
});
