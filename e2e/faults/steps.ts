import app from '../../app.json' with { type: 'json' };
import type { PracticeBank } from '../fixtures.ts';
import type { Step } from './Journey.ts';

/** A short timeout for steps that turn out to be impossible, after which the customer looks for another one. */
export const SOON = { timeout: 1500 };

export const click = (at: Step['at']): Step => ({ at, act: (found) => found.click(SOON) });

/** Presses a button. A string must be its whole accessible name. */
export const button = (name: string | RegExp) =>
  click((place) => place.getByRole('button', { name, exact: typeof name === 'string' }));

export const tab = (name: string) => click((place) => place.getByRole('tab', { name, exact: true }));

export const press = (testId: string) => click((place) => place.getByTestId(testId));

/** Accepts terms, without which the page's button stays disabled. */
export const tick = (name?: string) =>
  click((place) => place.getByRole('checkbox', { name, checked: false }));

/** Presses a retry link. List it before the step that expands its section, which would collapse the section again. */
export const askAgain = click((place) => place.getByText(/^(Reintentar|Enviar otro)$/));

export const write = (testId: string, text: string | ((bank: PracticeBank) => Promise<string>)): Step => ({
  at: (place) => place.getByTestId(testId),
  act: async (found, bank) => found.fill(typeof text === 'string' ? text : await text(bank), SOON),
});

/** Two steps for a form: presses its button, or fills in the field while the button is disabled. */
export const form = (field: string, text: string, next: string) => [press(next), write(field, text)];

export async function newestCode(bank: PracticeBank, channel?: 'SMS') {
  const messages = await bank.outbox();
  const code = messages.find((message) => message.code && message.channel === (channel ?? 'EMAIL'))?.code;
  if (!code) throw new Error('No code has come');
  return code;
}

const markAsSafe: Step = {
  ...click((place) => place.getByRole('switch', { name: 'Marcar mi teléfono como seguro', checked: false })),
  most: 1, // it may be refused, which costs a code each time
};

/** The steps that request, enter and confirm a code by e-mail, which also marks the browser as safe. */
export const secondFactor = [
  markAsSafe,
  press('SecondFactorModal.confirmButton'),
  write('SecondFactorModal.input', (bank) => newestCode(bank)),
  button('Enviar código'),
];

/** The steps that choose a new alias as the recipient, and enter the amount. */
export const payNewAlias = [
  ...form('TransferScreen.inputAmount', '1234,50', 'TransferScreen.buttonContinue'),
  press('ConfirmContactInformationScreen.buttonConfirm'),
  ...form(
    'InputContactInformationScreen.inputInformation',
    'club.norte',
    'InputContactInformationScreen.buttonValidate',
  ),
  button('Nuevo contacto'),
];

/** What the app asks at its start. If one of these servers is broken, a notice says so and ends the app. */
export const broken = {
  [`GET version/${app.expo.version}/validate answers 500 for good`]: 'says that the bank is out of reach',
  'GET tooltip answers 500 for good': 'says that the bank is out of reach',
};
