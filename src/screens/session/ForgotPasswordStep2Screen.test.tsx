import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { userNameKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { Request } from '@/services/http/Request';
import { ServiceError } from '@/services/http/ServiceError';
import { storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { renderScreen } from '@/utils/testing/renderScreen';

import ForgotPasswordStep2Screen from './ForgotPasswordStep2Screen';
import { PersonToRecover } from './PersonToRecover';

jest.mock('@/platform/push', () => ({ onTokenRefresh: () => jest.fn() }));

/**
 * Types a new password while a session is open. Returns the URLs of all calls to the bank. `stays`: whether the customer
 * is still on the page when the bank answers.
 */
async function choosePassword(refusal: ServiceError | undefined, stays: boolean) {
  startStore();
  const sent: string[] = [];
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    const { url } = this as unknown as { url: string };
    sent.push(url);
    if (!url.endsWith('password/finish')) return;
    isFocused = stays;
    if (refusal) throw refusal;
  });
  await PersonToRecover.keep({ username: 'ana', dni: '30111222' });
  Object.assign(SessionStore.user, { token: 'live', taxInfo: { docId: '27' } });

  await followLink();
  return sent;
}

let isFocused = true;
async function followLink() {
  isFocused = true;
  const navigation = await renderScreen(ForgotPasswordStep2Screen, { token: 'of the link' });
  navigation.isFocused.mockImplementation(() => isFocused);
  await userEvent.type(screen.getByTestId('PasswordComponent.InputNewPass'), 'Nueva4567');
  await userEvent.type(screen.getByTestId('PasswordComponent.InputConfirmPass'), 'Nueva4567');
  await userEvent.press(screen.getByTestId('PasswordComponent.SendButton'));
}

const expired = new ServiceError(409, 'EXPIRED_TOKEN');

test.each([
  ['changes the password', undefined],
  ['has expired', expired],
])('a link that %s ends the session that is open', async (_, refusal) => {
  const sent = await choosePassword(refusal, true);
  await waitFor(() => expect(sent.at(-1)).toMatch(/user\/logout\/27$/));
  expect(SessionStore.user.token).toBe('');
  if (!refusal) await expect(PersonToRecover.read()).rejects.toThrow(); // nothing of the customer stays on the phone
});

test.each([
  ['Ana', 'Ana', undefined],
  ['beto', null, undefined],
  ['beto', 'beto', expired],
])('after a link for "ana", the login that suggested "%s" suggests %s', async (before, after, refusal) => {
  await storage.setItem(userNameKey, before);
  await choosePassword(refusal, true);
  await waitFor(() => expect(SessionStore.user.token).toBe(''));
  expect(await storage.getItem(userNameKey)).toBe(after);
});

test('a link that has been used shows no form', async () => {
  startStore();
  await PersonToRecover.forget();
  const navigation = await renderScreen(ForgotPasswordStep2Screen, { token: 'of the link' });
  await waitFor(() => expect(navigation.goBack).toHaveBeenCalled());
  expect(storedApp().errorModal.subtitle).toMatch(/^Expiró/);
});

test('after a lost answer, a refusal is not explained as an expired link, even after a restart', async () => {
  await choosePassword(new ServiceError(500), true);
  const told = () => storedApp().errorModal;
  await waitFor(() => expect(told()?.title).toBe('No sabemos si tu contraseña cambió'));
  expect(SessionStore.user.token).toBe('live'); // the form is still there

  jest.spyOn(Request.prototype, 'execute').mockRejectedValue(expired);
  await screen.unmount();
  await followLink();
  await waitFor(() => expect(told()?.subtitle).toMatch(/^Probá ingresar con la nueva/));
  expect(SessionStore.user.token).toBe('');
  await expect(PersonToRecover.read()).rejects.toThrow();
});

test('an expired link does not end the session of a customer who has left the form and logged in', async () => {
  await choosePassword(expired, false);
  await waitFor(() => expect(storedApp().errorModal.show).toBe(true));
  expect(SessionStore.user.token).toBe('live');
});
