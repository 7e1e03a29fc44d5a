import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { RootBottomModal } from '@/components/overlays/RootBottomModal';
import {
  biometricUserNameKey,
  OnboardingStep,
  OnboardingUserData,
  userNameKey,
} from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { Request } from '@/services/http/Request';
import { ServiceError } from '@/services/http/ServiceError';
import { callOffLogin } from '@/services/session/awaitedLogin';
import { SessionTimeout } from '@/services/session/SessionTimeout';
import { AppActions, storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { PATIENCE_MS } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { renderScreen } from '@/utils/testing/renderScreen';

import { LoginScreen } from './LoginScreen';

jest.mock('@/platform/push', () => ({ onTokenRefresh: () => jest.fn() }));
const mockFinger = { exists: false };
jest.mock('@/platform/biometrics', () => ({
  isSensorAvailable: async () => ({ available: true, type: 'Biometrics' }),
  keysExist: async () => mockFinger.exists,
  deleteKeys: async () => {
    mockFinger.exists = false;
  },
  createSignature: async (payload: string) => ({ success: true, signature: `signed ${payload}` }),
}));
jest.mock('@/platform/keychain', () => ({
  getItem: async () => null,
  setItem: async () => undefined,
  removeItem: async () => undefined,
}));

const failure = (status: number, message = '', code = '') => new ServiceError(status, code, message);
const offline = new ServiceError(0, 0, 'Network Error');

const account = { account: '1', branch: '1', subAccount: '1', cbu: '1', currency: 'ARS', token: 'a' };
const answersAtFirst = {
  '/validate': { status: 'AUTHORIZED' },
  'flows-status/status': { flowStatusType: 'ENABLED' },
  'user/login': {
    token: 'live',
    documentNumber: '1',
    cuil: '20',
    firstName: 'Ana',
    lastName: 'Paz',
    code: 'd',
  },
  'account/products': [account],
  'user/phone': { countryCode: '54', areaCode: '11', number: '40001234', validated: false },
  'investor/test': { profile: 'MODERATE' },
  alias: { alias: 'a' },
  'paid-account/rate': { rate: 1 },
};

type Sent = { url: string; body?: Record<string, unknown> };
const sent: Sent[] = [];
/** The bank's answers, by the end of the URL. They are given in order, and the last one is repeated. */
let answers: Record<string, unknown[]>;
jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
  const call = this as unknown as Sent;
  sent.push(call);
  const queue = Object.entries(answers).find(([path]) => call.url.endsWith(path))?.[1] ?? [];
  const answer = queue.length > 1 ? queue.shift() : queue[0];
  if (answer instanceof Error) throw answer;
  return answer;
});
const paths = () => sent.map(({ url }) => url.replace(/^.*api\/v1\//, ''));
jest.spyOn(SessionTimeout, 'start').mockReturnValue();

const Login = () => (
  <>
    <LoginScreen />
    <RootBottomModal />
  </>
);

beforeEach(async () => {
  startStore();
  mockFinger.exists = false;
  sent.length = 0;
  answers = Object.fromEntries(Object.entries(answersAtFirst).map(([path, answer]) => [path, [answer]]));
  SessionStore.user.token = '';
  SessionStore.sha512 = 'DISABLED';
  await storage.removeItem(userNameKey);
});

const field = (name: 'inputUsername' | 'inputPassword') => screen.getByTestId(`LoginScreen.${name}`);
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function logIn() {
  const navigation = await renderScreen(Login);
  await userEvent.type(field('inputUsername'), ' ana ');
  await userEvent.type(field('inputPassword'), 'Clave123');
  await press('Iniciar Sesión');
  return navigation;
}

type Navigation = Awaited<ReturnType<typeof renderScreen>>;

test('a login opens the home once its data is loaded', async () => {
  const navigation = await renderScreen(Login);
  await userEvent.press(screen.getByRole('switch', { name: 'Recordar usuario' }));
  await userEvent.type(field('inputUsername'), ' ana ');
  await userEvent.type(field('inputPassword'), 'Clave123');
  await press('Iniciar Sesión');

  await waitFor(() => expect(navigation.dispatch).toHaveBeenCalledTimes(1));
  expect(navigation.dispatch.mock.calls).toMatchObject([
    [{ type: 'REPLACE', payload: { name: 'HomeStack' } }],
  ]);
  expect(storedApp().videoLoader).toBe(true);
  await screen.unmount(); // the home replaces the login
  expect(storedApp()).toMatchObject({
    videoLoader: false,
    accounts: [account],
    investorProfile: 'moderate',
    validatedPhone: false,
    userPhone: { number: '40001234', prefix: '15' },
  });
  expect(await storage.getItem(userNameKey)).toBe('ana');

  const steps = ['/validate', 'flows-status/status', 'user/login', 'account/products', 'dollar-mep/account'];
  const places = steps.map((step) => paths().findIndex((path) => path.endsWith(step)));
  expect(places).toEqual([...places].sort((one, other) => one - other));
  expect(places).not.toContain(-1);
});

test.each([
  ['the customer’s own account opening can’t be resumed any more', '1', false],
  ['another person’s account opening can still be resumed', '2', true],
])('after a login, %s', async (_, dni, isKept) => {
  await storage.setItem(OnboardingUserData.DNI_NUMBER, dni);
  await storage.setItem(OnboardingStep, 'OBStepCreateUserScreen');
  const navigation = await logIn();
  await waitFor(() => expect(navigation.dispatch).toHaveBeenCalled());
  await waitFor(async () => expect(Boolean(await storage.getItem(OnboardingStep))).toBe(isKept));
});

test.each([
  ['a wrong password', failure(401), 'Usuario y contraseña incorrectos'],
  ['the last wrong password', failure(401, 'LOGIN_ATTEMPTS_FAILED'), 'Llegaste al máximo de intentos'],
  ['personal data under review', failure(409, 'OB_IN_REVISION'), 'Estamos verificando tus datos'],
  ['a blocked customer', failure(409), 'Por seguridad, bloqueamos el acceso'],
  ['a blocked password', failure(403, '', 'CREDENTIALS_BLOCKED'), 'Por seguridad, bloqueamos el acceso'],
  ['too many requests', failure(1015), 'Error al iniciar sesión'],
  ['a lost connection', offline, 'No pudimos iniciar tu sesión'],
  ['an error of the bank', failure(500), 'No pudimos iniciar tu sesión'],
  ['a web page instead of the answer', '<html></html>', 'No pudimos iniciar tu sesión'],
])('a login that fails because of %s shows the reason', async (_, refusal, title) => {
  answers['user/login'] = [refusal];
  const navigation = await logIn();
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(storedApp().videoLoader).toBe(false);
  expect(navigation.dispatch).not.toHaveBeenCalled();
});

test('a password with an outdated hash has to be changed', async () => {
  answers['user/login'] = [failure(401, 'SHA512')];
  const navigation = await logIn();
  await screen.findByText('Es hora de actualizar tu contraseña');
  await press('Cambiar contraseña');
  await waitFor(() =>
    expect(navigation.navigate).toHaveBeenCalledWith('LoginStack', { screen: 'ForgotPasswordStep1Screen' }),
  );
  expect(SessionStore.sha512).toBe('ENABLED');
});

test.each([
  ['their accounts can’t be loaded', failure(503)],
  ['they have no accounts', []],
])('customers don’t stay logged in if %s', async (_, products) => {
  answers['account/products'] = [products];
  const navigation = await logIn();
  await screen.findByText('No pudimos iniciar tu sesión');
  expect(SessionStore.user.token).toBe('');
  expect(sent.at(-1)).toMatchObject({
    url: expect.stringMatching(/user\/logout\/20$/),
    body: { token: 'live' },
  });
  expect(navigation.dispatch).not.toHaveBeenCalled();
});

test.each([
  ['succeeds after two failed checks', [failure(500), offline, { status: 'AUTHORIZED' }], undefined, true],
  ['succeeds with an older version', [{ status: 'SUGGESTED_UPGRADE' }], undefined, true],
  [
    'isn’t sent by a version that is too old',
    [offline, { status: 'BLOCKED', description: 'Bajá la nueva' }],
    'Bajá la nueva',
    false,
  ],
  ['succeeds after a notice about the connection', [offline], 'Revisá tu conexión', true],
  ['succeeds after a notice about a refused device', [failure(1010)], 'Error al iniciar sesión', true],
  ['succeeds after a notice about an unknown error', [failure(418)], 'No pudimos iniciar tu sesión', true],
])('when the version is checked, a login %s', async (_, versions, notice, opens) => {
  answers['/validate'] = versions;
  const navigation = await logIn();
  if (notice) expect(await screen.findByText(notice, { exact: false })).toBeOnTheScreen();
  if (opens) await waitFor(() => expect(navigation.dispatch).toHaveBeenCalled());
  else expect(paths()).not.toContain('user/login');
});

test('a login waits for the version check, and is not sent if the bank refuses the device', async () => {
  let refuse: (error: Error) => void = noop;
  answers['/validate'] = [
    new Promise((_, reject) => {
      refuse = reject;
    }),
  ];
  await logIn();
  refuse(failure(1010));
  await screen.findByText('Error al iniciar sesión');
  await waitFor(() => expect(storedApp().videoLoader).toBe(false));
  expect(paths()).not.toContain('user/login');
});

describe('when the bank takes too long to check the version', () => {
  let answer: (version: object) => void = noop;
  let fail: (error: Error) => void = noop;
  beforeEach(() => {
    jest.useFakeTimers();
    answers['/validate'] = [
      new Promise((resolve, reject) => {
        answer = resolve;
        fail = reject;
      }),
    ];
  });
  afterEach(() => jest.useRealTimers());

  async function waitInVain() {
    const navigation = await logIn();
    expect(paths()).not.toContain('user/login');
    await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
    return navigation;
  }

  test('a login goes on, and a late failure isn’t shown', async () => {
    answers['user/login'] = [failure(401)]; // so that the login stays open
    await waitInVain();
    await screen.findByText('Usuario y contraseña incorrectos');
    expect(paths()).toContain('flows-status/status');
    await press('Aceptar');
    await act(async () => fail(failure(1010)));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(storedApp().errorModal.show).toBe(false);
  });

  test('a version that turns out to be blocked ends the login that is in progress', async () => {
    answers['account/products'] = [new Promise(noop)];
    const navigation = await waitInVain();
    await waitFor(() => expect(SessionStore.user.token).toBe('live'));
    await act(async () => answer({ status: 'BLOCKED', description: 'Bajá la nueva' }));
    await screen.findByText('Bajá la nueva');
    expect(SessionStore.user.token).toBe('');
    expect(storedApp().videoLoader).toBe(false);
    expect(navigation.dispatch).not.toHaveBeenCalled();
  });
});

test('a login is never sent after a new login page has replaced its own', async () => {
  let judge: (answer: object) => void = noop;
  answers['/validate'] = [
    new Promise((resolve) => {
      judge = resolve;
    }),
  ];
  await logIn();
  callOffLogin();
  judge({ status: 'AUTHORIZED' });
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(paths()).toContain('flows-status/status');
  expect(paths()).not.toContain('user/login');
});

describe('login by fingerprint', () => {
  beforeEach(async () => {
    mockFinger.exists = true;
    await storage.setItem(biometricUserNameKey, 'eva');
    await storage.setItem(userNameKey, 'ana');
  });
  afterEach(() => storage.removeItem(biometricUserNameKey));

  test('starts by itself for its own customer, and keeps the user name that is remembered', async () => {
    const navigation = await renderScreen(Login);
    await waitFor(() => expect(navigation.dispatch).toHaveBeenCalledTimes(1));
    const { body } = sent.find(({ url }) => url.endsWith('user/login')) ?? {};
    expect(body).toMatchObject({
      username: 'eva',
      privateDataBiometric: { userName: 'eva', privateDataEncoded: 'signed eva' },
    });
    expect(body).not.toHaveProperty('password');
    expect(await storage.getItem(userNameKey)).toBe('ana');
  });

  test.each([
    ['is forgotten if the bank refuses it', failure(401, 'UNAUTHORIZED'), 'Ingresá con tu contraseña', false],
    [
      'can be used again after the bank has blocked its owner',
      failure(401, 'LOGIN_ATTEMPTS_FAILED'),
      'Llegaste al máximo de intentos',
      true,
    ],
    ['can be used again after the bank couldn’t be reached', offline, 'No pudimos iniciar tu sesión', true],
    [
      'can be used again after a refusal that came once the bank had accepted it',
      failure(401),
      'Usuario y contraseña incorrectos',
      true,
      'account/products',
    ],
  ])('%s', async (_, refusal, title, again, refused = 'user/login') => {
    answers[refused] = [refusal];
    await renderScreen(Login);
    await screen.findByText(title);
    expect(screen.queryByText('Usar huella') !== null).toBe(again);
    expect(mockFinger.exists).toBe(again);
    expect(await storage.getItem(biometricUserNameKey)).toBe(again ? 'eva' : null);
  });

  test.each([
    [
      'a page opened by a link covers the login',
      async (navigation: Navigation) => void navigation.isFocused.mockReturnValue(false),
    ],
    [
      'somebody else is typing their user name',
      async () => {
        await userEvent.clear(field('inputUsername'));
        await userEvent.type(field('inputUsername'), 'leo');
      },
    ],
  ])('does not start while %s', async (_, prepare) => {
    let judge: (answer: object) => void = noop;
    answers['/validate'] = [
      new Promise((resolve) => {
        judge = resolve;
      }),
    ];
    const navigation = await renderScreen(Login);
    await prepare(navigation);
    judge({ status: 'AUTHORIZED' });
    await screen.findByText('Usar huella');
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(paths()).not.toContain('user/login');
  });

  test.each([
    ['after a sign-out', () => AppActions.setShowBiometrics({ payload: false })],
    [
      'while a notice suggests an update',
      () => Object.assign(answers, { '/validate': [{ status: 'SUGGESTED_UPGRADE' }] }),
    ],
  ])('is only asked for by its button %s', async (_, prepare) => {
    prepare();
    const navigation = await renderScreen(Login);
    await screen.findByText('Usar huella');
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(paths()).not.toContain('user/login');
    await press('Usar huella');
    await waitFor(() => expect(navigation.dispatch).toHaveBeenCalledTimes(1));
  });
});
