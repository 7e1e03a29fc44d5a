import { PASSWORD } from '../sandbox/customers.ts';
import { askForCode } from './android/askForCode.ts';
import { Phone } from './android/Phone.ts';
import { expect, type PracticeBank, test } from './fixtures.ts';

const TRANSFERS = 'https://links.lumonet.example/?t=1';

async function logIn(phone: Phone) {
  await phone.logIn();
  await phone.find('845.320,75');
}

/** Neither Back nor a link leads past the login, and the next customer finds the link's page. */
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
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
}

test('an old link to an opening ends the session before it shows the login', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await logIn(phone);
  phone.openLink('lumonet://user/validate/email/x');
  await expectNobodyIn(phone, bank);
});

test('an opening over a session leads back to the start without it', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await phone.press('RootScreen.createAccount');
  await phone.type('PreOB.email', 'ana@correo.example');
  await phone.press('PreOB.sendEmail');
  await phone.find('Revisá tu e-mail');
  phone.goBack();
  await logIn(phone);
  const [mail] = await bank.outbox('ana@correo.example');
  phone.openLink(`lumonet://user${mail?.link}`);
  await phone.press('preOBTyCScreen.checkbox');
  for (const name of ['preOBTyCScreen.confirm', 'Inversiones', 'Continuar']) await phone.press(name);
  await phone.press('EnterSmsScreen.buttonContinue');
  await phone.press('Volver al inicio');
  await expectNobodyIn(phone, bank);
});

test('a new customer who goes back finds no page of the customer before', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await logIn(phone);
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  // An existing customer plays the new one, so nobody has to go through an opening.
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

test('an app that Android builds anew begins without the session', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await logIn(phone);
  phone.rebuild();
  await expectNobodyIn(phone, bank);
});

for (const [event, happen] of [
  ['Android builds the app anew', (phone) => phone.rebuild()],
  ['a link to a new password opens', (phone) => phone.openLink('lumonet://user/password/recovery/x')],
] satisfies [string, (phone: Phone) => void][])
  test(`a login that the bank answers after ${event} lets nobody in`, async ({ bank }) => {
    const phone = new Phone(bank.url);
    await bank.fault({ path: 'api/v1/user/login', delayMs: 1500 });
    await phone.logIn();
    await expect.poll(() => phone.modal()).toBeDefined();
    happen(phone);
    await expectNobodyIn(phone, bank);
  });

test('a link that the customer has gone back from leaves them in their home', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await phone.find('LoginScreen.buttonLogin');
  phone.openLink('lumonet://user/validate/email/x');
  await phone.find('OBWelcomeBackSplashScreen');
  phone.goBack();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 3500)); // so long it would have welcomed them
  expect(phone.texts()).toContain('845.320,75');
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
});

test('a link that comes while the home is being prepared opens there, once', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await bank.fault({ path: 'api/v1/account/products', delayMs: 900 });
  await phone.logIn();
  await expect.poll(() => bank.requests('api/v1/user/phone')).toHaveLength(1);
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts().filter((text) => text === 'Mis datos')).toHaveLength(1);
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
});

test('the link of a push message opens after one login, not after the next', async ({ bank }) => {
  const phone = new Phone(bank.url);
  phone.openMessage(TRANSFERS);
  await phone.logIn();
  await phone.find('Nueva transferencia');
  phone.rebuild();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts()).not.toContain('Nueva transferencia');
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
});

test('a push message pressed while the app runs opens its page at once, and not after the next login', async ({
  bank,
}) => {
  const phone = new Phone(bank.url);
  await logIn(phone);
  phone.pressMessage(TRANSFERS);
  await phone.find('Nueva transferencia');
  phone.rebuild();
  await logIn(phone);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(phone.texts()).not.toContain('Nueva transferencia');
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
});

test('a link leaves no sheet over its page, and calls off what the sheet asked for', async ({ bank }) => {
  const phone = new Phone(bank.url);
  await logIn(phone);
  await phone.press('Transferir');
  await phone.press('TransferScreen.buttonNewTransfer');
  await askForCode(phone);
  await phone.find('SecondFactorModal.input');
  phone.openLink('https://links.lumonet.example/datos-usuario');
  await phone.find('PersonalDataScreen');
  expect(phone.modal()).toBeUndefined();
  expect(await bank.requests('api/v1/transfer')).not.toContainEqual(
    expect.objectContaining({ method: 'POST' }),
  );
  phone.goBack();
  await phone.press('TransferScreen.buttonSwipeConfirm');
  await phone.find('Enviar código');
  phone.switchOff();
  expect(phone.crashes).toEqual([]);
});
