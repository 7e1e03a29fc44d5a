import type { Page } from '@playwright/test';

import { PASSWORD } from '../sandbox/customers.ts';
import { expectAccessible } from './expectAccessible.ts';
import { expect, test } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { fillLogin, logIn } from './logIn.ts';
import { setOffline } from './setOffline.ts';

async function enter(page: Page, username: string, password = PASSWORD) {
  await page.getByTestId('LoginScreen.inputUsername').fill(username);
  await page.getByTestId('LoginScreen.inputPassword').fill(password);
  await page.getByTestId('LoginScreen.inputPassword').press('Enter');
}

test('a customer logs in, and the password itself is neither sent nor stored', async ({ page, bank }) => {
  await page.goto('/');
  await expect(page.getByTestId('LoginScreen')).toBeVisible();
  await expectAccessible(page);
  const [request] = await Promise.all([page.waitForRequest(/user\/login$/), logIn(page, ' cliente ')]);
  expect(request.postDataJSON()).toMatchObject({
    username: 'cliente',
    password: expect.stringMatching(/^[\da-f]{128}$/),
    carrier: 'W',
    privateDataBiometric: {},
  });
  await expect(page.getByText('845.320,75')).toBeVisible();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored + JSON.stringify(await bank.events('crashReports'))).not.toMatch(/Demo1234|[\da-f]{128}/);
});

for (const [username, said, next] of [
  ['nadie', 'Usuario y contraseña incorrectos', 'Aceptar'],
  ['bloqueado', 'Por seguridad, bloqueamos el acceso', 'Chatea con nosotros'],
  ['enrevision', 'Estamos verificando tus datos', undefined],
  ['clavevieja', 'Es hora de actualizar tu contraseña', 'Cambiar contraseña'],
  ['sinintentos', 'Llegaste al máximo de intentos', 'Recuperar contraseña'],
] as const)
  test(`the login refuses "${username}" and says why`, async ({ page }) => {
    await page.goto('/');
    await enter(page, username);
    await expect(page.getByText(said)).toBeVisible();
    if (next) await expect(page.getByText(next, { exact: true })).toBeVisible();
  });

test('without network the login says so, and works once there is one', async ({ page, bank }) => {
  await page.goto('/');
  await expect.poll(() => bank.requests('api/v1/flows-status/status')).toHaveLength(1);
  await setOffline(page, true);
  await enter(page, 'cliente');
  await expect(page.getByText('No pudimos iniciar tu sesión')).toBeVisible();
  await expect(
    page.getByRole('dialog').getByText('Revisá tu conexión para seguir operando').last(),
  ).toBeVisible();
  await setOffline(page, false);
  await page.keyboard.press('Escape');
  await logIn(page);
});

test('a version that turns out to be blocked only after the login lets nobody use it', async ({
  page,
  bank,
}) => {
  const check = 'api/v1/version/*/validate';
  await bank.fault({ path: check, fields: { status: 'BLOCKED', description: 'Bajá la nueva.' } });
  const letGo = await holdBack(page, /version\/[^/]+\/validate$/);
  await page.clock.install();
  await page.goto('/');
  await fillLogin(page);
  await page.clock.fastForward(8000);
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
  await holdBack(page, /version\/[^/]+\/validate$/); // the login that follows never hears of it again
  letGo();
  await expect(page.getByTestId('UpdateVersionModal')).toContainText('Bajá la nueva.');
  await expect(page.getByTestId('AccountPage.ARS')).toBeHidden();
});

test('a page whose code failed to load can load it again', async ({ page }) => {
  const chunk = /LoginStack-\w+\.js$/;
  await page.route(chunk, (route) => route.abort());
  await page.goto('/');
  await page.getByTestId('LoginScreen.buttonResetUserPass').click();
  await expect(page.getByText('Revisá tu conexión', { exact: true })).toBeVisible();
  await page.getByText('Reintentar').click();
  await expect(page.getByText('Revisá tu conexión', { exact: true })).toBeVisible();
  await page.unroute(chunk);
  await page.getByText('Reintentar').click();
  await expect(page.getByTestId('ForgotSelectorScreen')).toBeVisible();
});

test('a customer replaces a forgotten password, though the answer about the e-mail gets lost, and the old one stops working', async ({
  page,
  bank,
}) => {
  const code = page.getByTestId('CodeVerificator.input');
  await page.goto('/');
  await page.getByTestId('LoginScreen.buttonResetUserPass').click();
  await page.getByTestId('ForgotSelectorScreen.buttonResetPass').click();
  await page.getByTestId('ForgotPasswordStep1Screen.inputUser').fill('cliente');
  await page.getByTestId('ForgotPasswordStep1Screen.inputDNI').fill('30.123.456');
  await page.getByTestId('ForgotPasswordStep1Screen.buttonSend').click();
  await page.getByTestId('ValidateButton').click();
  await bank.fault({ path: 'api/v1/user/forbidden/password/start', drop: true, carriedOut: true });
  await code.fill(await bank.code('SMS'));
  await page.getByTestId('StepValidationSmsScreen.button').click();
  await expect(page.getByText(/fijate en tu correo/)).toBeVisible();

  const [mail] = await bank.outbox();
  const change = async (password: string) => {
    await page.goto(mail?.link ?? '');
    await expect(page).toHaveURL(`${bank.url}/`); // the link's secret doesn't stay in the address
    await page.getByTestId('PasswordComponent.InputNewPass').fill(password);
    await expect(page.getByPlaceholder('Las contraseñas no coinciden')).toHaveCount(2);
    await page.getByTestId('PasswordComponent.InputConfirmPass').fill(password);
    await page.getByTestId('PasswordComponent.SendButton').click();
  };
  await change(PASSWORD);
  await expect(page.getByText('Contraseña repetida')).toBeVisible();
  await change('Nueva4567');
  await expect(page.getByText('Se realizó el cambio de contraseña correctamente')).toBeVisible();
  await page.getByText('Continuar').click();

  await enter(page, 'cliente');
  await expect(page.getByText('Usuario y contraseña incorrectos')).toBeVisible();
  await page.getByText('Aceptar').click();
  await expect(page.getByText('Usuario y contraseña incorrectos')).toBeHidden(); // nothing can be typed under the notice
  await logIn(page, 'cliente', 'Nueva4567');

  expect(JSON.stringify(await bank.requests())).not.toContain(mail?.link);

  await page.goto(mail?.link ?? ''); // the link only works once
  await expect(page.getByText('Expiró el tiempo de recupero de contraseña')).toBeVisible();
  await expect(page.getByTestId('LoginScreen')).toBeVisible();
});

test('a customer gets a forgotten user name by e-mail, though the answer about the code gets lost', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await page.getByTestId('LoginScreen.buttonResetUserPass').click();
  await page.getByTestId('ForgotSelectorScreen.buttonResetUser').click();
  const dni = page.getByTestId('ForgotUserScreen.inputDNI');
  const send = page.getByTestId('ForgotUserScreen.buttonSend');
  await dni.fill('99999999');
  await send.click();
  await expect(page.getByText('DNI incorrecto')).toBeVisible();
  const unreachable = page.getByText('Hay un error en tu número de teléfono');
  for (const [document, isLandline] of [
    ['10987654', true],
    ['12876540', false],
  ] as const) {
    await dni.clear();
    await dni.pressSequentially(document, { delay: 70 }); // the app ignores a second press that follows at once
    await send.click();
    if (isLandline) await page.getByTestId('ValidateButton').click();
    await expect(unreachable).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(unreachable).toBeHidden();
  }

  await dni.fill('28765432');
  await bank.fault({ path: 'api/v1/second-factor/phone-validation/unauthenticated/start', status: 500 });
  await send.click();
  const later = page.getByText('Ocurrió un error, volvé a intentar en unos minutos');
  await expect(later).toBeVisible();
  await send.click({ delay: 70 });
  await expect(later).toBeHidden();
  await page.getByTestId('ValidateButton').click();
  const code = await bank.code('SMS', 'amigo');
  await bank.fault({
    path: 'api/v1/second-factor/phone-validation/unauthenticated/finish',
    drop: true,
    carriedOut: true,
  });
  await page.getByTestId('CodeVerificator.input').fill(code);
  await page.getByTestId('StepValidationSmsScreen.button').click();
  await page.getByText('Hubo un error con la validación').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('CodeVerificator.input').fill(code); // the bank refuses it, since it was used
  await page.getByTestId('StepValidationSmsScreen.button').click();
  await expect(page.getByText('am*****@correo.example')).toBeVisible();
  expect((await bank.outbox('amigo'))[0]?.text).toContain('amigo');
});
