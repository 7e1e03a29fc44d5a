import { PASSWORD } from '../sandbox/customers.ts';
import { askForCode } from './android/askForCode.ts';
import type { Phone } from './android/Phone.ts';
import { test } from './android/test.ts';
import { expect, type PracticeBank } from './fixtures.ts';

const TRANSFERS = 'https://links.lumonet.example/?t=1';

async function logIn(phone: Phone) {
  await phone.logIn();
  await phone.find('845.320,75');
}

/** Checks that nobody is logged in: Back and links lead nowhere, and the link's page opens after the next login. */
async function expectNobodyIn(phone: Phone, bank: PracticeBank) {
  await phone.find('LoginScreen.buttonLogin');
  const calls = async () => (await bank.requests()).map(({ path }) => path);
  await expect.poll(calls).toContainEqual(expect.stringContaining('api/v1/user/logout/'));
  phone.openLink(TRANSFERS);
  phone.goBack();
  phone.goBack();
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts()).not.toContain('845.320,75');
  expect(phone.texts()).not.toContain('Nueva transferencia');
  await phone.logIn();
  await phone.find('Nueva transferencia');
}

test('an expired link to an application leads customers back to their home', async ({ newPhone }) => {
  const phone = newPhone();
  await logIn(phone);
  phone.openLink('lumonet://user/validate/email/x');
  await phone.find('OBWelcomeBackSplashScreen');
  await expect.poll(() => phone.texts()).not.toContain('Sigamos creando tu cuenta');
  await phone.press('Transferir');
  await phone.find('TransferScreen.buttonNewTransfer');
});

test('an application opened during a session leads back to the login, not to the home', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  await phone.press('RootScreen.createAccount');
  await phone.type('PreOB.email', 'ana@correo.example');
  await phone.press('PreOB.sendEmail');
  await phone.find('Revisá tu e-mail');
  phone.goBack();
  await phone.press('Ya soy usuario');
  await logIn(phone);
  const [mail] = await bank.outbox('ana@correo.example');
  phone.openLink(`lumonet://user${mail?.link}`);
  await phone.press('preOBTyCScreen.checkbox');
  for (const name of ['preOBTyCScreen.confirm', 'Inversiones', 'Continuar']) await phone.press(name);
  await phone.press('EnterSmsScreen.buttonContinue');
  await phone.press('Volver al inicio');
  await expectNobodyIn(phone, bank);
});

test('after a new customer’s application, Back shows no page of the previous customer', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  await logIn(phone);
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  // Fakes the creation of "amigo", who is a customer already, so that the journey can skip the application.
  await bank.fault({ path: 'api/v1/onboardings/validate-username', status: 200 });
  await bank.fault({ path: 'api/v1/onboardings/*/create-user', status: 200 });
  phone.openLink('lumonet://user/onboarding/1/credentials/x/token/y');
  await phone.type('OBStepCreateUserScreen.username', 'amigo');
  await phone.press('OBStepCreateUserScreen.next');
  await phone.type('PasswordComponent.InputNewPass', PASSWORD);
  await phone.type('PasswordComponent.InputConfirmPass', PASSWORD);
  await phone.press('PasswordComponent.SendButton');
  await phone.find('¡Ya sos lumer!');
  phone.goBack();
  await expectNobodyIn(phone, bank);
});

test('after Android has recreated the app, the customer has to log in again', async ({ bank, newPhone }) => {
  const phone = newPhone();
  await logIn(phone);
  phone.rebuild();
  await expectNobodyIn(phone, bank);
});

for (const [event, happen] of [
  ['Android builds the app anew', (phone) => phone.rebuild()],
  ['a link to a new password opens', (phone) => phone.openLink('lumonet://user/password/recovery/x')],
] satisfies [string, (phone: Phone) => void][])
  test(`a login lets nobody in if its answer only comes after ${event}`, async ({ bank, newPhone }) => {
    const phone = newPhone();
    await bank.fault({ path: 'api/v1/user/login', delayMs: 1500 });
    await phone.logIn();
    await expect.poll(() => bank.requests('api/v1/user/login')).toHaveLength(1);
    happen(phone);
    await expectNobodyIn(phone, bank);
  });

test('a link to an application closes the sheet that lies over the login', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.type('LoginScreen.inputUsername', 'cliente');
  await phone.type('LoginScreen.inputPassword', 'Demo1235');
  await phone.press('LoginScreen.buttonLogin');
  await phone.find('RootBottomModal.button');
  phone.openLink('lumonet://user/onboarding/1/credentials/x/token/y');
  await phone.find('OBStepCreateUserScreen');
  expect(phone.modal()).toBeUndefined();
});

test('an expired application link that the customer has left opens nothing later', async ({ newPhone }) => {
  const phone = newPhone();
  await phone.find('LoginScreen.buttonLogin');
  phone.openLink('lumonet://user/validate/email/x');
  await phone.find('OBWelcomeBackSplashScreen');
  phone.goBack();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 3500)); // longer than the link's welcome page would stay
  expect(phone.texts()).toContain('845.320,75');
});

test('a link opened while the home is still loading opens its page once', async ({ bank, newPhone }) => {
  const phone = newPhone();
  await bank.fault({ path: 'api/v1/account/products', delayMs: 900 });
  await phone.logIn();
  await expect.poll(() => bank.requests('api/v1/user/phone')).toHaveLength(1);
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts().filter((text) => text === 'Mis datos')).toHaveLength(1);
});

test('a push message pressed before the login opens its page after it, only once', async ({ newPhone }) => {
  const phone = newPhone();
  phone.openMessage(TRANSFERS);
  await phone.logIn();
  await phone.find('Nueva transferencia');
  phone.rebuild();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts()).not.toContain('Nueva transferencia');
});

test('a push message pressed while the app runs opens its page at once, and not after the next login', async ({
  newPhone,
}) => {
  const phone = newPhone();
  await logIn(phone);
  phone.pressMessage(TRANSFERS);
  await phone.find('Nueva transferencia');
  phone.rebuild();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts()).not.toContain('Nueva transferencia');
});

test('a link closes the sheet that asks for a transfer’s code, and nothing is sent', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  await logIn(phone);
  await phone.press('Transferir');
  await phone.press('TransferScreen.buttonNewTransfer');
  await askForCode(phone);
  await phone.find('SecondFactorModal.input');
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  expect(phone.modal()).toBeUndefined();
  expect(await bank.requests('api/v1/transfer', 'POST')).toEqual([]);
  phone.goBack();
  await phone.press('TransferScreen.buttonSwipeConfirm');
  await phone.find('Enviar código');
});
