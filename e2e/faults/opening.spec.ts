import type { Page } from '@playwright/test';

import type { PracticeBank } from '../fixtures.ts';
import { fillLogin } from '../logIn.ts';
import { giveAddress, skipPhotos, typeNumber } from '../openAccount.ts';
import { everyCallFails } from './everyCallFails.ts';
import type { Step } from './Journey.ts';
import { broken, button, click, form, press, SOON } from './steps.ts';

const MISTYPED = 'ana.pas@correo.example';
const EMAIL = 'ana.paz@correo.example';

/** Creates a step on the tab where an application begins. */
const start = (act: (page: Page, bank: PracticeBank) => Promise<unknown>): Step => ({
  at: (place) => place.getByTestId('PreOB.email'),
  act: (found, bank) => act(found.page(), bank),
});

/** Returns the step of the application that the app has stored last, or an empty text once it is complete. */
const storedStep = (page: Page) => page.evaluate(() => localStorage.getItem('OnboardingStep'));

async function sendAddress(page: Page, bank: PracticeBank) {
  const isCorrected = (await bank.outbox(MISTYPED)).length > 0;
  await page.getByTestId('PreOB.email').fill(isCorrected ? EMAIL : MISTYPED, SOON);
  await page.getByTestId('PreOB.sendEmail').click(SOON);
}

/** Enters a friend's code, but only after the e-mail address was sent. */
async function enterCode(page: Page, bank: PracticeBank) {
  const isKnown = await page.getByText('¡Código agregado!').isVisible();
  if (isKnown || (await bank.outbox(EMAIL)).length === 0) throw new Error('Not now');
  const pill = page.getByTestId('ReferralCodeInput');
  // The field is hidden if the app doesn't know whether the bank accepts codes: then the applicant reloads the page.
  await pill.waitFor({ timeout: 5000 }).catch(() => page.goto('/'));
  await pill.getByText(/¿Tenés algún código\?|Ocurrió un error/).click(SOON);
  await page.getByTestId('ReferralCodeInput.field').fill('', SOON); // it may hold the code of a failed check
  await page.getByTestId('ReferralCodeInput.field').fill('cli456', SOON);
  await page.getByText('¡Código agregado!').waitFor({ timeout: 5000 });
}

/** Returns the link that was requested last. An e-mail with an older, expired link may arrive after it. */
async function lastLink(bank: PracticeBank) {
  const asked = (await bank.requests()).find(({ path }) => path.endsWith('/send-email'));
  return `/validate/email/${asked?.path.split('/').at(-2)}`;
}

async function goOn(page: Page, bank: PracticeBank) {
  if ((await bank.outbox(EMAIL)).length === 0) throw new Error('Not yet');
  await page.getByText('¡Código agregado!').waitFor(SOON);
  if (await storedStep(page)) await page.getByTestId('ResumeOnboardingModal').waitFor({ timeout: 10_000 });
  else {
    await page.goto(await lastLink(bank));
    await page.getByTestId('preOBTyCScreen.checkbox').waitFor({ timeout: 10_000 }); // after a welcome page
  }
}

everyCallFails('opening', {
  begin: async (page) => void (await page.goto('/')),
  steps: [
    button('Ir a mi cuenta'),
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
    {
      at: (place) => place.getByTestId('PhotoStepCard.1'),
      act: async (found, bank) => skipPhotos(found.page(), bank, await lastLink(bank)),
    },
    { at: (place) => place.getByTestId('Phone.areaCode'), act: (found) => typeNumber(found.page()) },
    button('Continuar'),
    click((place) => place.getByRole('radio', { name: 'Inversiones' })),
    press('preOBTyCScreen.confirm'),
    press('preOBTyCScreen.checkbox'),
    click((place) => place.getByText('No me llegó ningún email')),
    button('Finalizar'), // of the page that asks to try later
    start(enterCode),
    start(goOn),
    start(sendAddress),
    {
      at: (place) => place.getByTestId('LoginScreen.buttonLogin'),
      async act(found) {
        const page = found.page();
        // A new customer whose first login has failed is left at the login.
        if ((await storedStep(page)) === '') await fillLogin(page, 'anapaz', 'Segura2026');
        else await page.getByTestId('RootScreen.createAccount').click(SOON);
      },
    },
  ],
  end: (page) => page.getByTestId('AccountPage.ARS'),
  needs: {
    'POST onboardings': 'begins the opening',
    'POST validations/email': 'checks the e-mail address',
    'POST onboardings/*/send-email': 'sends the link',
    'POST onboardings/*/validate-email': 'checks the link',
    'GET validate/referral-code': 'checks the code of the friend, which the journey enters',
    'PUT onboardings/*/device-existence': 'checks the device',
    'PUT onboardings/*/referred-code': 'saves that code, whose gift the journey expects',
    'GET template/init-app': 'lists the terms',
    'PUT onboardings/*/phone/existence': 'checks the phone',
    'POST sub-steps/*/images/finished-dni-front': 'checks the photos',
    'PUT onboardings/*/document': 'saves the document',
    'PUT onboardings/*/person': 'saves the name',
    'PUT onboardings/*/special-conditions/': 'saves the legal conditions',
    'GET values/country/80/provinces': 'lists the provinces, of which one must be chosen',
    'GET values/country/80/provinces/6/localities': 'lists the towns, of which one must be chosen',
    'PUT onboardings/*/personal-details': 'saves the address',
    'POST onboardings/*/complete-info': 'ends the data',
    'POST onboardings/validate-username': 'checks the user name',
    'PUT onboardings/*/credentials': 'saves the password',
    'POST onboardings/*/onboard': 'opens the account',
    'POST user/login': 'is the login',
    'GET account/products': 'lists the accounts',
    ...broken,
  },
  entered: {
    'user/phone': { countryCode: '54', areaCode: '11', number: '44556677' },
    'addresses?document-number=20400000019': [
      {
        street: 'Belgrano',
        gateNumber: '120',
        zipCode: '5800',
        province: { description: 'Córdoba' },
        location: { description: 'Río Cuarto' },
      },
    ],
    // Includes the bonus for a friend's code.
    'account/products': [{ currency: 'ARS', countableBalance: 5000 }, { currency: 'USD' }],
  },
});
