import { expect } from './fixtures.ts';
import { holdBack } from './holdBack.ts';
import { logIn } from './logIn.ts';
import {
  askForAccount,
  choose,
  chooseCredentials,
  choosePersonal,
  declareAndSettle,
  giveAddress,
  giveNumber,
  mailedLink,
  photographSide,
  showQuickFace,
  skipPhotos,
  takePhotos,
  test,
  typeNumber,
} from './openAccount.ts';
import { translate } from './translate.ts';

const EMAIL = 'ana.paz@correo.example';
const PASSWORD = 'Segura2026';

test.setTimeout(400_000);

test('an applicant opens an account with a friend’s referral code, on a phone that knows another customer', async ({
  page,
  bank,
  camera,
}) => {
  await page.goto('/');
  await page.evaluate(() => localStorage.setItem('unk', 'cliente')); // the remembered user name
  await page.getByTestId('RootScreen.createAccount').click();
  await page.getByText('¿Tenés algún código?').click();
  await page.getByTestId('ReferralCodeInput.field').fill('cli-456');
  await expect(page.getByText('¡Código agregado!')).toBeVisible();
  await askForAccount(page, EMAIL);
  await page.goto(await mailedLink(bank, EMAIL));
  await giveNumber(page);
  await takePhotos(page, camera);

  await expect(page.getByText('Muñoz Demo')).toBeVisible();
  await expect(page.getByText('40.000.001')).toBeVisible();
  await choosePersonal(page);
  await page.getByTestId('OBStepConfirmDataDniScreen.confirm').click();
  await declareAndSettle(page);
  const makeAccount = await holdBack(page, /\/onboard$/);
  const asked = page.waitForRequest(/\/onboard$/);
  await chooseCredentials(page, 'Jose_Munoz', PASSWORD);
  await asked;
  await page.goBack(); // has no effect until the account is created
  makeAccount();
  await expect(page.getByText('¡Ya sos lumer!')).toBeVisible();
  await page.getByTestId('DoneScreen.buttonContinue').click();
  await expect(page.getByTestId('AccountPage.ARS')).toContainText('5.000');

  await page.goto('/');
  await page.waitForLoadState('networkidle');
  await expect(page.getByTestId('LoginScreen.inputUsername')).toHaveValue('');
  await logIn(page, 'JOSE_MUNOZ', PASSWORD);
  await page.getByText('Más tarde').click();
  await page.getByTestId('CreditCardTabStack.TabButton').click();
  await expect(page.getByText('Tarjeta Virtual')).toBeVisible();
  await page.reload();
  await page.getByTestId('RootScreen.createAccount').click();
  await expect(page.getByTestId('PreOB.email')).toBeVisible();
  await expect(page.getByText('¿Seguimos?')).toBeHidden();
});

test('a friend’s code can be corrected, and doesn’t stop an application if the bank refuses it later', async ({
  page,
  bank,
}) => {
  const invitation = page.getByText('¿Tenés algún código?');
  const field = page.getByTestId('ReferralCodeInput.field');
  await bank.fault({ path: 'api/v1/validate/referral-code', status: 422 });
  await page.goto('/');
  await page.getByTestId('RootScreen.createAccount').click();
  await invitation.click();
  await field.fill('viejo1');
  await page.getByText('Ocurrió un error', { exact: true }).click();
  await expect(field).toHaveValue('viejo1');
  await expect(field).toBeFocused();
  await page.keyboard.type('cli456'); // replaces the refused code
  await expect(page.getByText('cada uno recibe')).toBeVisible();
  expect(await bank.requests('api/v1/validate/referral-code')).toHaveLength(2);

  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/referred-code', status: 409 });
  await page.getByTestId('PreOB.email').fill(EMAIL);
  await page.getByTestId('PreOB.sendEmail').click();
  await expect(page.getByText('Tu código de invitación ya no es válido')).toBeVisible();
  await page.getByText('No me llegó ningún email').click();
  await expect(page.getByText('cada uno recibe')).toBeHidden();

  // An accepted code counts even if the bank says nothing about its gift.
  await bank.fault({
    path: 'api/v1/validate/referral-code',
    fields: { successText: null, benefitText: null },
  });
  await invitation.click();
  await field.fill('cli456');
  await expect(page.getByRole('button', { name: 'cli456', disabled: true })).toBeVisible();
});

test('an application for an account continues where the app was closed', async ({ page, bank, camera }) => {
  const closeAndComeBack = async () => {
    await page.goto('/');
    await page.getByTestId('RootScreen.createAccount').click();
    await page.getByTestId('ResumeOnboardingModal').getByText('Continuar').click();
  };
  await showQuickFace(page);
  await askForAccount(page, EMAIL);
  await page.goto(await mailedLink(bank, EMAIL));
  await page.getByTestId('preOBTyCScreen.checkbox').click();
  await page.getByTestId('preOBTyCScreen.confirm').click();
  await expect(page.getByText('¿Qué te trajo a Lumo?')).toBeVisible();

  await closeAndComeBack();
  await page.getByRole('radio', { name: 'Préstamos' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByTestId('Phone.areaCode').fill('11');
  await page.getByTestId('Phone.number').pressSequentially('1544556677'); // must not be cut to eight digits
  await page.getByTestId('EnterSmsScreen.buttonContinue').click();
  await page.getByText('Intentar nuevamente').click();
  await typeNumber(page);
  await expect(page.getByTestId('PhotoStepCard.1')).toBeVisible();

  await closeAndComeBack();
  await photographSide(page, 1);
  const photo = page.getByTestId('PhotoStepCard.1').locator('img');
  const file = (await photo.getAttribute('src')) ?? '';
  const isThere = () =>
    page.evaluate(async (src) => {
      const image = Object.assign(new Image(), { src });
      return image.decode().then(
        () => true,
        () => false,
      );
    }, file);
  expect(await isThere()).toBe(true);
  await page.goBack(); // must delete the photo, since somebody else may use the phone next
  await page.getByTestId('ResumeOnboardingModal').getByText('Continuar').click();
  await expect(photo).toHaveCount(0);
  expect(await isThere()).toBe(false);

  await bank.fault({ path: 'api/v1/barcode', drop: true, times: 9 });
  await takePhotos(page, camera);
  await page.getByText('¡Ocurrió un error!').click();
  await bank.heal();
  await page.keyboard.press('Escape');
  await page.getByTestId('OBTakePhotos.next').click(); // sends the same photos again
  await choosePersonal(page);
  // After a temporary failure, the same button works.
  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/person', status: 500 });
  await page.getByTestId('OBStepConfirmDataDniScreen.confirm').click();
  await page.getByText('¡Ocurrió un error!').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('OBStepConfirmDataDniScreen.confirm').click();
  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/personal-details', status: 500 });
  await declareAndSettle(page);
  await expect(page.getByText('Volvé a intentar.')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('OBStepSetAddressScreen.continue').click();
  await expect(page.getByText('Configurar usuario')).toBeVisible();

  await closeAndComeBack();
  // The app can't find out at first whether new accounts are reviewed. Nobody may be told to wait for an e-mail then.
  await bank.fault({ method: 'POST', path: 'api/v1/flows-status/status', status: 500 });
  // The account is created, but the answer gets lost. The bank then refuses to create it again.
  const onboard = { method: 'POST', path: 'api/v1/onboardings/*/onboard' };
  await bank.fault({ ...onboard, status: 500, carriedOut: true, next: { ...onboard, status: 422 } });
  await chooseCredentials(page, 'josemunoz', PASSWORD);
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('PasswordComponent.SendButton').click();
  await expect(page.getByText('¡Ya sos lumer!')).toBeVisible();
});

test('an applicant whose browser translates the page is told of a review, and gets in by the link mailed later', async ({
  page,
  bank,
  camera,
}) => {
  await page.addInitScript(translate);
  await bank.flow('ob_in_revision', true);
  await showQuickFace(page);
  await askForAccount(page, EMAIL);
  await page.goto(await mailedLink(bank, EMAIL));
  await giveNumber(page);
  await takePhotos(page, camera);
  await choosePersonal(page);
  await page.getByTestId('OBStepConfirmDataDniScreen.confirm').click();
  await declareAndSettle(page);
  await chooseCredentials(page, 'josemunoz', PASSWORD);
  await expect(page.getByText('¡Ya casi Lumer!')).toBeVisible();
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await expect(page.getByTestId('PreOB.email')).toBeVisible();

  await bank.clock(new Date(Date.now() + 2 * 60_000));
  await page.goto(await mailedLink(bank, EMAIL));
  await chooseCredentials(page, 'josemunoz', PASSWORD);
  await page.getByTestId('DoneScreen.buttonContinue').click();
  await expect(page.getByTestId('AccountPage.ARS')).toBeVisible();
});

test('after two unreadable photos of a document its data can be typed, and a minor gets no account', async ({
  page,
  bank,
  camera,
}) => {
  await showQuickFace(page);
  await askForAccount(page, EMAIL);
  await page.goto(await mailedLink(bank, EMAIL));
  await giveNumber(page);
  for (const _ of [1, 2]) {
    await takePhotos(page, camera, 'unreadable');
    await page.getByTestId('MisreadSheet.button').click();
  }
  const write = (field: string, text: string) =>
    page.getByTestId(`OBStepManualDataDniScreen.${field}`).fill(text);
  await write('names', 'Bruno');
  await write('lastNames', 'Sosa');
  const birthDate = page.getByTestId('OBStepManualDataDniScreen.birthDate');
  await birthDate.pressSequentially('21082013');
  // Corrects the day, with the caret behind the slash at first.
  for (const key of [...Array(7).fill('ArrowLeft'), 'Backspace', 'Backspace', '0'])
    await birthDate.press(key);
  await choose(page, 'OBStepManualDataDniScreen.gender', 'Masculino');
  await write('number', '52.111.444');
  await write('documentOrderId', '698765432');
  await choosePersonal(page);
  const goOn = async () => {
    await page.getByTestId('OBStepManualDataDniScreen.next').click();
    await page.getByRole('checkbox', { name: 'Mis datos están bien' }).click();
  };
  await goOn();
  await page.getByTestId('OBStepConfirmManualDataDniScreen.continue').click();
  await page.getByText('Aceptar').click(); // the number lacks its zeros
  await expect(page.getByTestId('OBStepConfirmManualDataDniScreen')).toBeHidden();
  await write('documentOrderId', '00698765432');
  await goOn();
  await expect(page.getByText('20/08/2013')).toBeVisible();
  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/person', status: 500 });
  await page.getByTestId('OBStepConfirmManualDataDniScreen.continue').click();
  await page.getByText('¡Ocurrió un error!').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('OBStepConfirmManualDataDniScreen.continue').click();
  await expect(page.getByText('¿Cumplís con alguna')).toBeVisible();
  await expect(page.getByTestId('OBStepManualDataDniScreen')).toHaveCount(0); // closed, so its photos are gone
  await declareAndSettle(page);
  await expect(page.getByText('¡Paciencia! Todo llega')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('PreOB.email')).toBeVisible();
  await expect(page.getByText('¿Seguimos?')).toBeHidden();
});

test('an application keeps everything that was entered, though one call after the other fails', async ({
  page,
  bank,
}) => {
  await askForAccount(page, 'ana.pas@correo.example'); // mistyped
  await page.getByText('No me llegó ningún email').click();
  await bank.fault({
    method: 'POST',
    path: 'api/v1/onboardings/*/send-email',
    drop: true,
    carriedOut: true,
  });
  await page.getByTestId('PreOB.email').fill(EMAIL);
  await page.getByTestId('PreOB.sendEmail').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await bank.fault({ path: 'api/v1/validate/referral-code', status: 500 });
  await page.getByText('¿Tenés algún código?').click();
  await page.getByTestId('ReferralCodeInput.field').fill('cli456');
  await page.getByText('Ocurrió un error', { exact: true }).click();
  await page.getByTestId('PreOB.email').click(); // leaving the field checks the code again
  await expect(page.getByText('¡Código agregado!')).toBeVisible();

  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/referred-code', status: 500 });
  const link = await mailedLink(bank, EMAIL);
  await page.goto(link);
  await giveNumber(page);
  await expect(page.getByTestId('PhotoStepCard.1')).toBeVisible();
  await bank.fault({ path: 'api/v1/onboardings/resume-days', status: 500 });
  await holdBack(page, /device-existence/); // for good
  await page.goto(link);
  await expect(page.getByTestId('PhotoStepCard.1')).toBeVisible();

  await skipPhotos(page, bank, link);
  await page.getByTestId('RootScreen.createAccount').click();
  await expect(page.getByText('¿Seguimos?')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('PreOB.email').fill(EMAIL); // as the page asks, though it would begin another application
  await page.getByTestId('PreOB.sendEmail').click();
  await page.getByTestId('ResumeOnboardingModal').getByText('Continuar').click();
  await bank.turn('opening-review-conditions');
  await bank.fault({ method: 'PUT', path: 'api/v1/onboardings/*/personal-details', status: 500 });
  await giveAddress(page);
  await expect(page.getByText('Volvé a intentar.')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('OBStepSetAddressScreen.continue').click();
  await expect(page.getByText('¡Ya casi Lumer!')).toBeVisible();

  await bank.clock(new Date(Date.now() + 2 * 60_000));
  await page.goto(await mailedLink(bank, EMAIL));
  const conflict = { status: 409, body: { message: 'CONFLICT' } };
  await bank.fault({ path: 'api/v1/onboardings/validate-username', ...conflict });
  await page.getByTestId('OBStepCreateUserScreen.username').fill('anapaz');
  await page.getByTestId('OBStepCreateUserScreen.next').click();
  await expect(page.getByText('¡Ocurrió un error!')).toBeVisible();
  await page.keyboard.press('Escape');
  await bank.fault({ path: 'api/v1/account/products', status: 500 });
  await chooseCredentials(page, 'anapaz', PASSWORD);
  await page.getByTestId('DoneScreen.buttonContinue').click();
  await expect(page.getByTestId('AccountPage.ARS')).toContainText('5.000');
});

test('only the newest application link works, even after trying an address that has an account', async ({
  page,
  bank,
}) => {
  await askForAccount(page, EMAIL);
  const older = await mailedLink(bank, EMAIL);
  await askForAccount(page, 'otra@correo.example');
  await page.goto(older);
  await page.getByRole('dialog', { name: 'Enlace vencido' }).getByText('Aceptar').click();
  await expect(page.getByTestId('LoginScreen')).toBeVisible();

  await page.getByTestId('RootScreen.createAccount').click();
  await page.getByTestId('PreOB.email').fill('cliente@correo.example');
  await page.getByTestId('PreOB.sendEmail').click();
  await expect(page.getByText('está asociado a una luCuenta existente')).toBeVisible();
  await page.goto(await mailedLink(bank, 'otra@correo.example'));
  await expect(page.getByTestId('preOBTyCScreen.checkbox')).toBeVisible();

  await page.goto('/');
  const answer = await holdBack(page, /resume-days/, { times: 2 });
  await page.getByTestId('RootScreen.createAccount').click();
  await page.getByTestId('PreOB.email').fill(EMAIL);
  await page.getByTestId('PreOB.sendEmail').click(); // before the app knows whether there is an application
  answer();
  await page.getByTestId('ResumeOnboardingModal').getByText('Empezar').click();
  await expect(page.getByText('Revisá tu e-mail')).toBeVisible();
});
