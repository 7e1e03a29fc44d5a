import { writeFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { clients } from '../sandbox/frame/authorise.ts';
import { packedPhoto } from '../sandbox/testing/packedPhoto.ts';
import { drawDocument } from './camera/drawDocument.ts';
import { drawFace } from './camera/drawFace.ts';
import { film } from './camera/film.ts';
import { expect, test as journey, type PracticeBank } from './fixtures.ts';

const documentOf = (barcode: string) => ({
  width: 1280,
  height: 960,
  draw: async () => [await drawDocument(barcode)],
});
const LOOKS = [{}, { isSmiling: true }, { leftEye: 'shut' }, { rightEye: 'shut' }] as const;
const sights = {
  document: documentOf('00123456789@MUÑOZ DEMO@CLIENTE JOSÉ@F@40000001@A@14/03/1994@01/02/2020@200'),
  unreadable: documentOf('nobody'),
  face: { width: 640, height: 480, draw: async () => LOOKS.map(drawFace) },
};
type Camera = { see: (sight: keyof typeof sights) => Promise<void> };

/**
 * `test` with a camera that sees a document or a face, `await camera.see('face')`, and with a clock that can skip the
 * camera's waiting times.
 */
export const test = journey.extend<{ camera: Camera }>({
  permissions: ['camera'],
  sight: sights.document,
  page: async ({ page }, use) => {
    await page.clock.install();
    await use(page);
  },
  camera: ({ browser, lens }, use) =>
    use({ see: async (sight) => writeFile(lens, await film(browser, sights[sight])) }),
});

const FACE = {
  width: 400,
  height: 400,
  yaw: 0,
  roll: 0,
  smilingProbability: 1,
  leftEyeOpenProbability: 0.15,
  rightEyeOpenProbability: 0.15,
};

/** Replaces face detection by a face that makes all gestures at once. The real one takes minutes on a busy machine. */
export const showQuickFace = (page: Page) =>
  page.route('**/findFaces-*.js', (route) =>
    route.fulfill({
      contentType: 'text/javascript',
      body: `onmessage = ({ data }) => { data.close(); postMessage([${JSON.stringify(FACE)}]); };`,
    }),
  );

/** Waits for an e-mail to an address, and returns the link in the newest one. */
export async function mailedLink(bank: PracticeBank, email: string): Promise<string> {
  await expect.poll(async () => (await bank.outbox(email)).length).toBeGreaterThan(0);
  return (await bank.outbox(email))[0]?.link ?? '';
}

/** Starts an application for an account, and requests the e-mail with its link. */
export async function askForAccount(page: Page, email: string) {
  await page.goto('/');
  await page.getByTestId('RootScreen.createAccount').click();
  await page.getByTestId('PreOB.email').fill(email);
  await page.getByTestId('PreOB.sendEmail').click();
  await expect(page.getByText('Revisá tu e-mail')).toBeVisible();
}

/** Accepts the terms and enters a phone number, up to the list of photos. */
export async function giveNumber(page: Page) {
  await page.getByTestId('preOBTyCScreen.checkbox').click();
  await page.getByTestId('preOBTyCScreen.confirm').click();
  await page.getByRole('radio', { name: 'Inversiones' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await typeNumber(page);
}

export async function typeNumber(page: Page) {
  await page.getByTestId('Phone.areaCode').fill('11');
  await page.getByTestId('Phone.number').fill('44556677');
  await page.getByTestId('EnterSmsScreen.buttonContinue').click();
  await page.getByText('Si', { exact: true }).click();
}

/** Timeout for steps with the camera: it restarts for each photo, and finds faces slowly without a graphics card. */
const slow = { timeout: 90_000 };

/** Photographs one side of the document that the camera sees. */
export async function photographSide(page: Page, side: 1 | 2) {
  await page.getByTestId(`PhotoStepCard.${side}`).click();
  const shutter = page.getByTestId('ShutterButton');
  await expect(page.getByText('Enseguida aparece acá el botón').or(shutter)).toBeVisible(slow);
  await page.clock.runFor(7500);
  await shutter.click();
  await page.getByTestId('PhotoChoice.continue').click();
}

/** Takes all four photos: both sides of the document, the face, and the gesture that the app asks for. */
export async function takePhotos(page: Page, camera: Camera, document: keyof typeof sights = 'document') {
  await camera.see(document);
  await photographSide(page, 1);
  await photographSide(page, 2);
  await camera.see('face');
  await page.getByTestId('PhotoStepCard.3').click();
  await page.getByTestId('PhotoChoice.continue').click(slow);
  await page.getByTestId('PhotoStepCard.4').click();
  await page.getByTestId('LifeTestModal.ok').click();
  await page.getByTestId('PhotoChoice.continue').click(slow);
  await page.getByTestId('OBTakePhotos.next').click();
}

process.loadEnvFile('.env'); // `clients` reads the API credentials from it
const person = {
  document: {
    firstName: 'Ana',
    lastName: 'Paz',
    gender: 'F',
    number: '40000001',
    birthDate: '14/03/1994',
    order: '00123456789',
    frontBase64: packedPhoto,
    backBase64: packedPhoto,
  },
  person: {
    images: ['NATURAL', 'SMILE'].map((imageType) => ({ imageType, imageBase64: packedPhoto })),
  },
  'special-conditions/': {},
};

/** Skips from the list of photos to the address: sends the bank the data that the photos would have given. */
export async function skipPhotos(page: Page, bank: PracticeBank, link: string) {
  const id = link.split('/').at(-1);
  for (const [step, data] of Object.entries(person)) {
    const taken = await fetch(`${bank.url}/onboarding/api/v1/onboardings/${id}/${step}`, {
      method: 'PUT',
      headers: { authorization: clients().onboarding },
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

/** Chooses from a field's list, and waits until the list has closed: it keeps the focus until then. */
export async function choose(page: Page, field: string, option: string) {
  await page.getByTestId(field).click();
  await page.getByText(option).click();
  await expect(page.getByText('Cancelar')).toBeHidden();
}

export async function choosePersonal(page: Page) {
  await choose(page, 'MaritalStatusSelect', 'Soltero/a');
  await choose(page, 'LegalSituationSelect', 'Monotributista');
}

/** Declares that no special condition applies, and enters the address. */
export async function declareAndSettle(page: Page) {
  await page.getByRole('checkbox', { name: 'Ninguna opción es correcta' }).click();
  await page.getByTestId('OBStepSpecialConditionScreen.confirm').click();
  await giveAddress(page);
}

export async function giveAddress(page: Page) {
  await choose(page, 'AddressInput.province', 'Córdoba');
  await choose(page, 'AddressInput.locality', 'Río Cuarto');
  await page.getByTestId('AddressInput.postalCode').fill('5800');
  await page.getByTestId('AddressInput.street').fill('Belgrano');
  await page.getByTestId('AddressInput.streetNumber').fill('120');
  await page.getByTestId('OBStepSetAddressScreen.continue').click();
}

export async function chooseCredentials(page: Page, username: string, password: string) {
  await page.getByTestId('OBStepCreateUserScreen.username').fill(username);
  await page.getByTestId('OBStepCreateUserScreen.next').click();
  await page.getByTestId('PasswordComponent.InputNewPass').fill(password);
  await page.getByTestId('PasswordComponent.InputConfirmPass').fill(password);
  await page.getByTestId('PasswordComponent.SendButton').click();
}
