import { setTimeout as pause } from 'node:timers/promises';

import { askForCode } from './android/askForCode.ts';
import type { Phone } from './android/Phone.ts';
import { test } from './android/test.ts';
import { expect, type PracticeBank } from './fixtures.ts';

const EMAIL = 'ana@correo.example';
const DATA = 'https://links.lumonet.example/datos-usuario';

/** Asks for an account, and returns the link in the bank's mail. */
async function askForAccount(phone: Phone, bank: PracticeBank): Promise<string> {
  await phone.press('RootScreen.createAccount');
  await phone.type('PreOB.email', EMAIL);
  await phone.press('PreOB.sendEmail');
  await phone.find('Revisá tu e-mail');
  const [mail] = await bank.outbox(EMAIL);
  return `lumonet://user${mail?.link}`;
}

test('a refusal that came while the customer was away is read before a pressed message opens its page', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  await phone.logIn();
  await phone.press('Transferir');
  await phone.press('TransferScreen.buttonNewTransfer');
  await askForCode(phone);
  await bank.fault({ method: 'POST', path: 'api/v1/transfer', status: 409, delayMs: 500 });
  await phone.typeAtOnce('SecondFactorModal.input', await bank.code());
  await phone.press('SecondFactorModal.confirmButton');
  phone.leave();
  await phone.find('RootBottomModal.subtitleText');
  phone.pressMessage(DATA);
  phone.comeBack();
  await pause(1000);
  expect(phone.modal()).toBeDefined();
  phone.goBack();
  await phone.find('PersonalDataScreen');
});

test('a message pressed after the session’s time is up opens its page after the next login', async ({
  newPhone,
}) => {
  const phone = newPhone();
  await phone.logIn();
  await phone.find('845.320,75');
  phone.leave();
  phone.pressMessage(DATA);
  await pause(500); // Android brings the app to the front a moment later
  phone.comeBack(6);
  await phone.logIn();
  await phone.find('PersonalDataScreen');
});

test('Back from an application leads past the page about the mail, and no other link loses what was typed', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  const link = await askForAccount(phone, bank);
  phone.openLink(link);
  await phone.press('preOBTyCScreen.checkbox');
  await phone.press('preOBTyCScreen.confirm');
  await phone.press('Inversiones');
  await phone.press('Continuar');
  await phone.type('Phone.areaCode', '11');
  for (const other of [link, 'lumonet://user/validate/email/older']) {
    phone.openLink(other);
    await phone.find('OBWelcomeBackSplashScreen');
    await expect.poll(() => phone.texts()).not.toContain('Sigamos creando tu cuenta');
    expect((await phone.find('Phone.areaCode')).props.text).toBe('11');
  }
  phone.goBack();
  await expect.poll(() => phone.texts()).not.toContain('Ingresá tu número\nde teléfono');
  await phone.find('PreOB.email');
  expect(phone.texts()).not.toContain('Revisá tu e-mail');
});

test('the link of the newest mail opens its application though an older one was pressed just before', async ({
  bank,
  newPhone,
}) => {
  const phone = newPhone();
  const newest = await askForAccount(phone, bank);
  phone.openLink('lumonet://user/validate/email/older');
  await phone.find('OBWelcomeBackSplashScreen');
  phone.openLink(newest);
  await phone.find('preOBTyCScreen.checkbox');
});

test('a link to a new password opens though logins are switched off', async ({ bank, newPhone }) => {
  await bank.flow('login', false);
  const phone = newPhone();
  await phone.find('Aceptar');
  phone.openLink('lumonet://user/password/recovery/x');
  await phone.find('RootBottomModal.subtitleText'); // the link belongs to another phone
});
