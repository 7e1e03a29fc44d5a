import { exitApp } from '@/platform/exitApp';
import { openUrl } from '@/platform/open';
import { AppActions } from '@/store/appSlice';
import { startStore } from '@/store/startStore';

import { handleEdgeServiceError } from './handleEdgeServiceError';
import { ServiceError } from './http/ServiceError';

jest.mock('@/platform/exitApp', () => ({ exitApp: jest.fn() }));
jest.mock('@/platform/open', () => ({ openUrl: jest.fn() }));

const app = () => startedStore?.getState().app;
let startedStore: ReturnType<typeof startStore>['current'];
beforeEach(() => {
  jest.clearAllMocks();
  startedStore = startStore().current;
  AppActions.showVideoLoader();
});

const page = (label: string) => `<html><h1><span\n  class="code-label">${label}</span></h1></html>`;
const LOGIN_FAILED = 'Error al iniciar sesión';

test.each([
  ['a server error in JSON', 503, { code: 'X' }, 'No pudimos iniciar sesión', undefined, true],
  ['a refusal without a web page', 403, '', LOGIN_FAILED, 'Si estás en el exterior y necesitás ayuda', true],
  ['a page with a known error code', 503, page('Error code 1015'), LOGIN_FAILED, /demasiados intentos/, true],
  ['a web page about a refused network', 403, page('Error code 1002'), LOGIN_FAILED, /desde otra red/, false],
  ['a web page about a refused device', 403, page('Error code 1010'), LOGIN_FAILED, /no permitidos/, true],
  ['a web page with an unknown error code', 400, page('Error code 1200'), /por favor/i, undefined, true],
  [
    'a web page whose error code has extra blanks',
    503,
    page(' Error  code 1015'),
    'No pudimos iniciar sesión',
    undefined,
    true,
  ],
])('%s is shown on a sheet', (_, status, raw, title, subtitle, endsApp) => {
  const error = new ServiceError(status, '', '', {}, raw);
  expect(handleEdgeServiceError(error)).toBeUndefined();
  expect(app()).toMatchObject({ videoLoader: false, errorModal: { show: true } });
  expect(app()?.errorModal.title).toMatch(title);
  if (subtitle) expect(app()?.errorModal.subtitle).toMatch(subtitle);
  app()?.errorModal.onPressButton?.();
  expect(exitApp).toHaveBeenCalledTimes(endsApp ? 1 : 0);
});

test('customers abroad can open the chat without closing the sheet', () => {
  handleEdgeServiceError(new ServiceError(403));
  app()?.errorModal.linkText?.onPress();
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('chat'));
  expect(app()?.errorModal.show).toBe(true);
});

test.each([
  ['a lost connection', new ServiceError(0, 0, 'Network Error')],
  ['a timeout', new ServiceError(undefined)],
  ['a refused password', new ServiceError(401)],
  ['an error in the app’s own code', new TypeError('x')],
])('%s is left to the caller', (_, error) => {
  expect(handleEdgeServiceError(error)).toBe(1);
  expect(app()).toMatchObject({ videoLoader: true, errorModal: { show: false } });
});
