import { IsCloseSession } from '@/constants/storageKeys';
import * as keychain from '@/platform/keychain';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { ShortcutsActions } from '@/store/shortcutsSlice';
import { startStore } from '@/store/startStore';
import { noop } from '@/utils/noop';

import { AuthService } from './AuthService';
import type { LoginResponse } from './AuthService.types';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';
import { SecurePhoneService } from './SecurePhoneService';
import { SessionTimeout } from './session/SessionTimeout';

const mockKept = new Map<string, string>();
jest.mock('@/platform/keychain', () => ({
  getItem: jest.fn(async (key: string) => mockKept.get(key) ?? null),
  setItem: jest.fn(async (key: string, value: string) => void mockKept.set(key, value)),
  removeItem: jest.fn(async (key: string) => void mockKept.delete(key)),
}));
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  uniqueId: async () => 'this phone',
}));
const mockListeners = new Set<unknown>();
jest.mock('@/platform/push', () => ({
  onTokenRefresh(listener: unknown) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

type Sent = { method: string; url: string; params?: object; body?: Record<string, unknown> };
const sent: Sent[] = [];
const answers = new Map<string, unknown>();
jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
  const call = this as unknown as Sent;
  sent.push(call);
  const [, answer] = [...answers].find(([path]) => call.url.endsWith(path)) ?? [];
  if (answer instanceof Error) throw answer;
  return answer;
});

const customer: LoginResponse = {
  code: 'device of ana',
  email: 'ana@correo.example',
  username: 'ana',
  token: 'live',
  documentNumber: '30111222',
  documentType: 'DNI',
  firstName: 'Ana',
  lastName: 'Paz',
  cuil: '27301112224',
  referralCode: 'ANA1',
};

let state: () => ReturnType<NonNullable<ReturnType<typeof startStore>['current']>['getState']>;
const startTimer = jest.spyOn(SessionTimeout, 'start').mockReturnValue();

beforeEach(() => {
  const store = startStore().current;
  if (store) state = store.getState;
  sent.length = 0;
  mockKept.clear();
  answers.clear();
  answers.set('user/login', customer);
  startTimer.mockClear();
  SessionStore.user.token = '';
});

const login = (by: object = { password: 'Clave123' }) => AuthService.login({ userName: 'ana', ...by });

test('a login sends the hash of the password, or a biometric signature instead', async () => {
  await login();
  await login({ signature: 'signed' });
  const logins = sent.filter(({ url }) => url.endsWith('user/login'));
  const [byPassword, bySignature] = logins.map(({ body }) => body);
  expect(byPassword).toMatchObject({
    username: 'ana',
    carrier: 'W',
    code: 'this phone',
    privateDataBiometric: {},
  });
  expect(byPassword?.password).toMatch(/^40a4ceb3892f[\da-f]{116}$/);
  expect(bySignature).toMatchObject({
    privateDataBiometric: { privateDataEncoded: 'signed', userName: 'ana' },
  });
  expect(bySignature).not.toHaveProperty('password');
  expect(mockListeners.size).toBe(1);
});

test('a login starts the session, and keeps its token out of the store', async () => {
  const user = await login();
  expect(user.taxInfo).toEqual({
    id: '30111222',
    docId: '27301112224',
    type: 'CUIL',
    documentNumber: '30111222',
  });
  expect(SessionStore.user.token).toBe('live');
  expect(startTimer).toHaveBeenCalledWith();
  expect(await storage.getItem(IsCloseSession)).toBe('false');
  expect(JSON.stringify(state())).not.toContain('live');
});

test('a bank that sends numbers instead of texts lets in the same customer', async () => {
  const user = await login();
  answers.set('user/login', { ...customer, code: 7, documentNumber: 30111222, cuil: 27301112224 });
  expect(await login()).toEqual({ ...user, deviceCode: '7' });
});

test('when a login fails after the bank has opened the session, nobody is logged in, and the bank ends it', async () => {
  jest.mocked(keychain.getItem).mockRejectedValueOnce(new Error('locked'));
  await expect(login()).rejects.toThrow('locked');
  expect(SessionStore.user.token).toBe('');
  expect(startTimer).not.toHaveBeenCalled();
  expect(sent.at(-1)).toMatchObject({
    url: expect.stringMatching(/logout\/27301112224$/),
    body: { token: 'live' },
  });
});

test('a login clears the data of the previous customer, even under the same user name', async () => {
  await login();
  const shortcut = { positionIndex: 0, actionType: 'X', description: '', imageUrl: '', enabled: true };
  AppActions.setInvestorProfile({ investorProfile: 'agresivo' });
  ShortcutsActions.setShortcuts({ shortcuts: [shortcut] });
  SessionStore.alias = { cbu: 'ana.paz' };
  const { firstName, ...nameless } = customer;
  answers.set('user/login', nameless);
  AppActions.setShowDisabledBlackCardUpgrade({ showDisabledBlackCardUpgrade: false });
  SessionStore.cryptoEnabled = true;
  await login();
  expect(state()).toMatchObject({
    app: { investorProfile: '', showDisabledBlackCardUpgrade: false }, // this customer has closed the offer
    shortcuts: { list: [] },
  });
  // A link to coins that waited for the login still opens.
  expect(SessionStore).toMatchObject({ alias: {}, user: { firstName: '' }, cryptoEnabled: true });
  answers.set('user/login', { ...customer, documentNumber: '30111223' });
  await login();
  expect(state()).toMatchObject({ app: { showDisabledBlackCardUpgrade: true } });
  expect(SessionStore.cryptoEnabled).toBe(false);
});

describe('a phone', () => {
  beforeEach(() => login());

  test('is secure once its key can be read here, and until it is given up', async () => {
    answers.set('secure-phone', { publicKey: 'KEY' });
    await SecurePhoneService.makePhoneSecure('12345678');
    expect([SecurePhoneService.hasPublicKey(), mockKept.get(customer.code)]).toEqual([true, 'KEY']);
    await SecurePhoneService.unsecure();
    expect([SecurePhoneService.hasPublicKey(), mockKept.size]).toEqual([false, 0]);
  });

  test('isn’t offered to become secure while the bank is silent, and becomes so by a late answer', async () => {
    let reply: (answer: object) => void = noop;
    answers.set('secure-phone', new Promise((resolve) => (reply = resolve)));
    const made = SecurePhoneService.makePhoneSecure('12345678');
    expect(SecurePhoneService.canBecomeSecure()).toBe(false);
    reply({ publicKey: 'KEY' });
    await made;
    expect([SecurePhoneService.canBecomeSecure(), SecurePhoneService.hasPublicKey()]).toEqual([true, true]);
  });

  test.each([
    ['the bank sends no key', {}, undefined],
    ['the phone can’t store the key', { publicKey: 'KEY' }, new Error('full')],
  ])('isn’t secure if %s', async (_, answer, fault) => {
    answers.set('secure-phone', answer);
    if (fault) jest.mocked(keychain.setItem).mockRejectedValueOnce(fault);
    await expect(SecurePhoneService.makePhoneSecure('12345678')).rejects.toThrow();
    expect(SecurePhoneService.hasPublicKey()).toBe(false);
  });

  test.each([
    ['stays secure', 'if the bank still knows its key', { secure: true }, true],
    ['isn’t secure any more', 'if the bank has revoked its key', { secure: false }, false],
    ['stays secure', 'if the bank can’t say', new ServiceError(500), true],
  ])('%s after the next login %s', async (_, __, answer, secure) => {
    mockKept.set(customer.code, 'KEY');
    answers.set('is-secure', answer);
    await login();
    expect([SecurePhoneService.hasPublicKey(), mockKept.has(customer.code)]).toEqual([secure, secure]);
  });
});
