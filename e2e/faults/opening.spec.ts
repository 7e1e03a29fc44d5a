import type { Page } from '@playwright/test';

import { fillLogin } from '../logIn.ts';
import { askForAccount, giveAddress, mailedLink, typeNumber } from '../openAccount.ts';
import { everyCallFails } from './everyCallFails.ts';
import { button, form, press, SOON } from './steps.ts';

const EMAIL = 'ana.paz@correo.example';

everyCallFails('opening, up to the photos', {
  begin: async (page) => void (await page.goto('/')),
  steps: [
    { at: (place) => place.getByTestId('Phone.areaCode'), act: (found) => typeNumber(found.page()) },
    button('Continuar'),
    { at: (place) => place.getByRole('radio', { name: 'Inversiones' }), act: (found) => found.click(SOON) },
    press('preOBTyCScreen.confirm'),
    press('preOBTyCScreen.checkbox'),
    {
      at: (place) => place.getByText('Revisá tu e-mail'),
      act: async (found, bank) => found.page().goto(await mailedLink(bank, EMAIL)),
    },
    ...form('PreOB.email', EMAIL, 'PreOB.sendEmail'),
    press('RootScreen.createAccount'),
  ],
  end: (page) => page.getByTestId('PhotoStepCard.1'),
});

const PHOTO = Buffer.from([0xff, 0xd8]).toString('base64');
const sent = {
  'phone/existence': { countryCode: '54', areaCode: '11', phoneNumber: '44556677' },
  document: {
    firstName: 'Ana',
    lastName: 'Paz',
    gender: 'F',
    number: '40000001',
    birthDate: '14/03/1994',
    order: '00123456789',
    frontBase64: PHOTO,
    backBase64: PHOTO,
  },
  person: {
    images: ['NATURAL', 'SMILE'].map((imageType) => ({ imageType, imageBase64: PHOTO })),
  },
  'special-conditions/': {},
};

/** An opening that was closed before the address. The bank has the rest, without any camera. */
async function comeBack(page: Page) {
  const begun = page.waitForResponse(/\/onboardings$/);
  await askForAccount(page, EMAIL);
  const answer = await begun;
  const { id } = await answer.json();
  const { authorization = '' } = answer.request().headers();
  for (const [step, data] of Object.entries(sent)) {
    const taken = await fetch(`${answer.url()}/${id}/${step}`, {
      method: 'PUT',
      headers: { authorization, 'Content-Type': 'application/json' },
      body: JSON.stringify(data),
    });
    if (!taken.ok) throw new Error(`${step}: ${await taken.text()}`);
  }
  await page.evaluate(() => {
    localStorage.setItem('OnboardingStep', 'OBStepSetAddressScreen');
    localStorage.setItem('OnboardingStepDate', String(Date.now()));
  });
  await page.goto('/');
}

/** While the bank can't tell how long an opening keeps, none is offered to go on with: the applicant looks again. */
const waitForOffer = (page: Page) =>
  page
    .getByTestId('ResumeOnboardingModal')
    .waitFor({ timeout: 5000 })
    .catch(() => page.goto('/'));

/** A new customer whose first login has failed is left at the login. */
async function goOnOrLogIn(page: Page) {
  const isBegun = await page.evaluate(() => localStorage.getItem('OnboardingStep'));
  await (isBegun
    ? page.getByTestId('RootScreen.createAccount').click(SOON)
    : fillLogin(page, 'anapaz', 'Segura2026'));
}

everyCallFails('opening, from the address to the end', {
  begin: comeBack,
  steps: [
    {
      at: (place) => place.getByTestId('PasswordComponent.InputNewPass'),
      async act(found) {
        await found.fill('Segura2026', SOON);
        await found.page().getByTestId('PasswordComponent.InputConfirmPass').fill('Segura2026', SOON);
        await found.page().getByTestId('PasswordComponent.SendButton').click(SOON);
      },
    },
    ...form('OBStepCreateUserScreen.username', 'anapaz', 'OBStepCreateUserScreen.next'),
    press('OBStepSetAddressScreen.continue'),
    { at: (place) => place.getByTestId('AddressInput.province'), act: (found) => giveAddress(found.page()) },
    button('Continuar'),
    button('Finalizar'), // of the page that asks to try later
    { at: (place) => place.getByTestId('PreOB.email'), act: (found) => waitForOffer(found.page()) },
    {
      at: (place) => place.getByTestId('LoginScreen.buttonLogin'),
      act: (found) => goOnOrLogIn(found.page()),
    },
  ],
  end: (page) => page.getByText('¡Ya sos lumer!').or(page.getByTestId('AccountPage.ARS')),
});
