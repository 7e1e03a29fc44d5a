import type { PracticeBank } from '../fixtures.ts';
import type { Step } from './Journey.ts';

/** For a step that finds its place but can't be taken after all: the customer looks again. */
export const SOON = { timeout: 1500 };

/** A text is its whole name, as a screen reader says it. */
export const button = (name: string | RegExp): Step => ({
  at: (place) => place.getByRole('button', { name, exact: typeof name === 'string' }),
  act: (found) => found.click(SOON),
});

export const tab = (name: string): Step => ({
  at: (place) => place.getByRole('tab', { name, exact: true }),
  act: (found) => found.click(SOON),
});

export const press = (testId: string): Step => ({
  at: (place) => place.getByTestId(testId),
  act: (found) => found.click(SOON),
});

/** Comes before a step that unfolds something: that one would fold the link away again. */
export const askAgain: Step = {
  at: (place) => place.getByText(/^(Reintentar|Enviar otro)$/),
  act: (found) => found.click(SOON),
};

export const write = (testId: string, text: string | ((bank: PracticeBank) => Promise<string>)): Step => ({
  at: (place) => place.getByTestId(testId),
  act: async (found, bank) => found.fill(typeof text === 'string' ? text : await text(bank), SOON),
});

/** Two steps for a form: its button, and while that is off, what has to be written. */
export const form = (field: string, text: string, next: string) => [press(next), write(field, text)];

export async function newestCode(bank: PracticeBank, channel?: 'SMS') {
  const messages = await bank.outbox();
  const code = messages.find((message) => message.code && message.channel === (channel ?? 'EMAIL'))?.code;
  if (!code) throw new Error('No code has come');
  return code;
}

/** The code by e-mail, from its sending to its confirmation. */
export const secondFactor = [
  press('SecondFactorModal.confirmButton'),
  write('SecondFactorModal.input', (bank) => newestCode(bank)),
  button('Enviar código'),
];

/** Finds somebody who is no contact yet by the alias, and says how much. */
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
