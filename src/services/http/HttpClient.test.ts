import { waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';

import * as keychain from '@/platform/keychain';
import SessionStore from '@/store/SessionStore';
import { bankNews } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { briefly, dropQuestions } from '@/utils/openCalls';

import { HttpClient } from './HttpClient';
import { type Headers, Request } from './Request';
import type { ServiceError } from './ServiceError';

// Node's own modules, which the app's types don't know.
const { createServer } = require('node:http');
const { runInThisContext } = require('node:vm');

// The preset takes the network away, and these tests are about what travels on it.
for (const name of ['fetch', 'Headers', 'Request', 'Response', 'ReadableStream']) {
  Object.defineProperty(globalThis, name, { value: runInThisContext(name), configurable: true });
}

jest.mock('@/platform/device', () => ({
  brand: 'Marca',
  model: 'Modelo 5',
  systemName: 'Android',
  systemVersion: '16',
  versionName: '3.2.0',
  isEmulator: true,
  carrier: 'W',
}));
jest.mock('@/platform/keychain', () => ({ getItem: jest.fn(async () => null) }));

const mockBank = { url: '' };
jest.mock('@/constants/config', () => ({
  get LUMONET_URL() {
    return `${mockBank.url}/lumonet/`;
  },
  get ONBOARDING_URL() {
    return `${mockBank.url}/onboarding/`;
  },
  LUMONET_CLIENT: { id: 'main', secret: 'm' },
  ONBOARDING_CLIENT: { id: 'opening', secret: 'o' },
}));

type Call = { method: string; url: string; headers: Record<string, string>; body: string };
type Answer = {
  setHeader: (name: string, value: string | string[]) => void;
  writeHead: (status: number) => Answer;
  end: (text?: string) => void;
  destroy: () => void;
  on: (event: 'close', listener: () => void) => void;
};
const calls: Call[] = [];
let answer: (response: Answer) => void;

const server = createServer(async (request: Call & AsyncIterable<string>, response: Answer) => {
  const { method, url, headers } = request;
  let body = '';
  for await (const part of request) body += part;
  calls.unshift({ method, url, headers, body });
  answer(response);
});

beforeAll(async () => {
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  mockBank.url = `http://127.0.0.1:${server.address().port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  SessionStore.user.token = 'live';
  answer = (response) => response.end('{}');
});

const basic = (text: string) => `Basic ${btoa(text)}`;
const main = (path: string) => `${mockBank.url}/lumonet/${path}`;
const failureOf = (sent: Promise<unknown>): Promise<ServiceError> =>
  sent.then(
    () => Promise.reject(new Error('The call did not fail')),
    (error) => error,
  );

test.each([
  ['a login', '/lumonet/api/v1/user/login', basic('main:m'), 'true'],
  ['a request for the accounts', '/lumonet/api/v1/account/products', 'Bearer live', undefined],
  ['a call for the prices', '/lumonet/api/v1/template/pricing-savings-account', basic('main:m'), undefined],
  ['a request for another document', '/lumonet/api/v1/template/loan', 'Bearer live', undefined],
  ['a logout', '/lumonet/api/v1/user/logout', 'Bearer live', undefined],
  ['an account opening', '/onboarding/api/v1/onboardings', basic('opening:o'), 'true'],
  ['a call to another service', '/elsewhere/api/v1/account', undefined, undefined],
])('%s is sent with the right credentials', async (_, path, authorization, emulator) => {
  await HttpClient.get(mockBank.url + path).json();
  expect(calls[0]?.headers).toMatchObject({
    'x-client': 'lumonet',
    'device-model': 'Modelo 5',
    'device-so': 'Android 16',
    'device-carrier': 'W',
  });
  expect(calls[0]?.headers.authorization).toBe(authorization);
  expect(calls[0]?.headers['x-emulator']).toBe(emulator);
});

test('a call sent just before the session ends carries its token, and its answer is dropped', async () => {
  const heard = jest.fn();
  HttpClient.get(main('api/v1/account')).json().then(heard, heard);
  const own = HttpClient.post(main('api/v1/user/logout'), {}, { Authorization: 'Bearer live' }).json();
  SessionStore.user.token = '';
  await own;
  answer = (response) => response.writeHead(500).end();
  SessionStore.user.token = 'next';
  HttpClient.get(main('api/v1/account')).json().then(heard, heard);
  SessionStore.user.token = 'one more';
  await HttpClient.get(main(''))
    .json()
    .catch(() => undefined);
  expect(calls.map(({ headers }) => headers.authorization)).toEqual(
    expect.arrayContaining(['Bearer live', 'Bearer next']),
  );
  expect(heard).not.toHaveBeenCalled();
});

/** The paths of the calls whose connection the app keeps open. The bank answers none of them. */
function unanswered() {
  const open = new Set<string>();
  answer = (response) => {
    const path = calls[0]?.url.replace('/lumonet/', '') ?? '';
    open.add(path);
    response.on('close', () => open.delete(path));
  };
  return open;
}

test('a question that nobody waits for any more frees its connection, but an order never does', async () => {
  const open = unanswered();
  const heard = jest.fn();
  briefly(() => HttpClient.get(main('question')).json(), 500).then(heard, heard);
  briefly(() => HttpClient.post(main('order')).done(), 500).catch(noop);
  await waitFor(() => expect(open.size).toBe(2));
  await waitFor(() => expect(heard).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(open).toEqual(new Set(['order'])));
});

test('a logout cancels the questions of the session in silence, but neither orders nor codes', async () => {
  const open = unanswered();
  const heard = jest.fn();
  HttpClient.get(main('question')).json().then(heard, heard);
  HttpClient.get(main('code')).evenAfterLogout().done().then(heard, heard);
  HttpClient.post(main('order')).done().then(heard, heard);
  await waitFor(() => expect(open.size).toBe(3));
  SessionStore.user.token = '';
  dropQuestions();
  await waitFor(() => expect(open).toEqual(new Set(['order', 'code'])));
  expect(heard).not.toHaveBeenCalled();
});

type Refused = { path?: string; headers?: Headers; next?: string };
test.each<[string, number, boolean, Refused?]>([
  ['the accounts are refused, too, the session ends', 401, true],
  ['the accounts aren’t refused, the session stays', 200, false],
  ['the accounts fail to load, the session stays', 500, false],
  ['there has been another login meanwhile, its session stays', 401, false, { next: 'next' }],
  ['the call was a login, the session stays', 401, false, { path: 'api/v1/user/login' }],
  [
    'the call had its own credentials, the session stays',
    401,
    false,
    { headers: { Authorization: 'Bearer live' } },
  ],
])('if a call is refused with a 401, and %s', async (_, status, isEnded, refused = {}) => {
  const { path = 'api/v1/card', headers, next = 'live' } = refused;
  const endSession = jest.spyOn(Request, 'onSessionRefused').mockReset();
  calls.length = 0;
  answer = (response) => {
    const isCheck = calls[0]?.url.endsWith('account/products');
    if (isCheck) SessionStore.user.token = next;
    response.writeHead(isCheck ? status : 401).end('{}');
  };
  HttpClient.get(main(path), undefined, headers).json().catch(noop);
  await waitFor(() => expect(calls).toHaveLength(refused.path || headers ? 1 : 2));
  answer = (response) => response.end('{}');
  await HttpClient.get(main('')).json(); // by then the earlier answers have been read
  await waitFor(() => expect(endSession).toHaveBeenCalledTimes(Number(isEnded)));
});

test('however many calls are refused at once, the bank is asked only once whether the session is over', async () => {
  const endSession = jest.spyOn(Request, 'onSessionRefused').mockReset();
  endSession.mockImplementation(() => {
    SessionStore.user.token = '';
  });
  calls.length = 0;
  const refused: Answer[] = [];
  answer = (response) => {
    refused.push(response);
    if (calls.length >= 8) for (const each of refused.splice(0)) each.writeHead(401).end('{}');
  };
  for (let count = 0; count < 8; count += 1) HttpClient.get(main('api/v1/card')).json().catch(noop);
  await waitFor(() => expect(endSession).toHaveBeenCalledTimes(1));
  expect(calls).toHaveLength(9);
});

test('customers needn’t wait for that check to read that their security code was wrong', async () => {
  let isChecked = false;
  answer = (response) => {
    if (calls[0]?.method === 'POST') response.writeHead(401).end('{"code":"INVALID_TOKEN"}');
    else
      setTimeout(() => {
        isChecked = true;
        response.end('{}');
      }, 200);
  };
  const { code } = await failureOf(HttpClient.post(main('api/v1/transfer')).done());
  expect({ code, isChecked }).toEqual({ code: 'INVALID_TOKEN', isChecked: false });
  await waitFor(() => expect(isChecked).toBe(true));
});

test('an order refreshes the open pages, but a step of an account opening doesn’t', async () => {
  const { orders } = bankNews();
  await HttpClient.post(`${mockBank.url}/onboarding/api/v1/onboardings`).done();
  expect(bankNews().orders).toBe(orders);
  await HttpClient.post(main('api/v1/transfer')).done();
  expect(bankNews().orders).toBe(orders + 1);
});

test('a caller can set headers of its own, except the one that identifies each call', async () => {
  const own = { authorization: 'Bearer old', 'X-UOW': 'mine', 'cache-control': 'mine', 'X-2FA': '1' };
  await HttpClient.get(main('api/v1/account'), undefined, own).json();
  await HttpClient.get(main('api/v1/account'), undefined, own).cache('max-age=60').json();
  const [second, first] = calls.map(({ headers }) => headers);
  expect(first).toMatchObject({ authorization: 'Bearer old', 'x-2fa': '1', 'cache-control': 'no-cache' });
  expect(second?.['cache-control']).toBe('max-age=60');
  expect(first?.['x-uow']).toMatch(/^(?!mine)[a-z\d]{1,10}$/);
  expect(second?.['x-uow']).not.toBe(first?.['x-uow']);
});

test('the XSRF token from a cookie is sent with every later call, also after a refusal', async () => {
  answer = (response) => {
    response.setHeader('Set-Cookie', 'XSRF-TOKEN=first; Path=/');
    response.end();
  };
  await HttpClient.get(main('')).text();
  answer = (response) => {
    response.setHeader('Set-Cookie', ['SESSION=1; Path=/; HttpOnly', 'XSRF-TOKEN=a1b2==; Path=/']);
    response.writeHead(422).end();
  };
  await failureOf(HttpClient.get(main('')).json());
  expect(calls[0]?.headers['x-xsrf-token']).toBeUndefined();
  answer = (response) => response.end();
  await HttpClient.get(main('')).text();
  await HttpClient.get(main('')).text();
  expect(calls[0]?.headers['x-xsrf-token']).toBe('a1b2==');

  // Phones ignore the cookies of such an answer, so its token would belong to none of theirs.
  answer = (response) => {
    response.setHeader('Set-Cookie', ['SESSION=2; Path=/; HttpOnly', 'XSRF-TOKEN=other; Path=/']);
    response.end();
  };
  await HttpClient.get(main('')).withoutCookies().text();
  await HttpClient.get(main('')).text();
  expect(calls[0]?.headers['x-xsrf-token']).toBe('a1b2==');
});

test.each([
  ['{"a":[1]}', { a: [1] }],
  ['{"a":[null,{"b":null}],"c":null}', { a: [undefined, {}] }],
  ['<p>no JSON</p>', '<p>no JSON</p>'],
  ['', ''],
])('the answer %j is read as %j', async (text, value) => {
  answer = (response) => response.end(text);
  expect(await HttpClient.get(main('')).json()).toEqual(value);
});

test('the query and the body of a DELETE reach the bank', async () => {
  await HttpClient.get(main('x'), { old: 1 }).withParams({ name: 'Ñandú & co', page: 2 }).json();
  expect(new URL(calls[0]?.url ?? '', mockBank.url).searchParams.get('name')).toBe('Ñandú & co');
  expect(calls[0]?.url).not.toContain('old');
  await HttpClient.dilit(main('x'), { id: 7 }).execute();
  expect(calls[0]).toMatchObject({ method: 'DELETE', body: '{"id":7}' });
  expect(calls[0]?.headers['content-type']).toContain('application/json');
});

describe('a failed call', () => {
  test.each([
    [
      'a conflict',
      409,
      '{"code":"BLOCKED","message":"Bloqueado","data":{"step":"x"}}',
      { code: 'BLOCKED', error: { code: 'BLOCKED', message: 'Bloqueado' }, data: { step: 'x' } },
      'Error no determinado',
    ],
    [
      'a web page',
      503,
      '<b>down</b>',
      { code: '', data: {}, raw: '<b>down</b>' },
      'Servidor temporalmente no disponible',
    ],
    [
      'a wrong second factor, whose code has two names',
      422,
      '{"code":"TOKEN_VALIDATION_ERROR"}',
      { code: 'INVALID_TOKEN' },
      'Error no determinado',
    ],
    ['an answer of null', 400, 'null', { code: '', data: {} }, 'Solicitud Incorrecta'],
    [
      'an answer with an unusual status',
      540,
      '{"code":"x"}',
      { code: '', data: {}, raw: undefined },
      'Error no determinado',
    ],
  ])('keeps the details of %s', async (_, status, body, fields, message) => {
    answer = (response) => response.writeHead(status).end(body);
    const error = await failureOf(HttpClient.post(main(''), {}).json());
    expect(error).toMatchObject({ status, ...fields });
    expect(error.message).toBe(message);
  });

  test('without network has the status 0', async () => {
    answer = (response) => response.destroy();
    const error = await failureOf(HttpClient.get(main('')).json());
    expect(error).toMatchObject({ status: 0, code: 0, data: {}, raw: { code: 0, message: 'Network Error' } });
    expect(error.message).toBe('Comprueba la conexión a la red');
  });

  test('after a timeout has a message, but no status', async () => {
    const { httpInstance } = await import('./httpInstance');
    httpInstance.defaults.timeout = 50;
    answer = () => {};
    const error = await failureOf(HttpClient.get(main('')).json());
    httpInstance.defaults.timeout = 120_000;
    expect(error).toMatchObject({ name: 'ServiceError', status: undefined, code: '', data: {} });
    expect(error.message).toBe('No se pudo conectar con el servidor, intentá nuevamente más tarde');
  });

  test('counts as a timeout if it took that long, even if the phone reports a lost network', async () => {
    const { httpInstance } = await import('./httpInstance');
    const { adapter, timeout } = httpInstance.defaults;
    httpInstance.defaults.adapter = async (config) => {
      await new Promise((resolve) => setTimeout(resolve, 60));
      throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    };
    httpInstance.defaults.timeout = 50;
    expect(await failureOf(HttpClient.get(main('')).json())).toMatchObject({ status: undefined });
    httpInstance.defaults.timeout = 10_000;
    expect(await failureOf(HttpClient.get(main('')).json())).toMatchObject({ status: 0 });
    Object.assign(httpInstance.defaults, { adapter, timeout });
  });
});

describe('the answer', () => {
  const get = () => HttpClient.get(main(''));
  const expectations = {
    list: () => get().list(),
    listOrNone: () => get().listOrNone(),
    rows: () => get().listIn('rows'),
    record: () => get().record(),
    flag: () => get().flag(),
    number: () => get().number(),
    done: () => get().done(),
  };

  test.each([
    ['[1, null]', ['list', 'listOrNone', 'done']],
    ['{}', ['rows', 'record', 'done']],
    ['{"rows":[1]}', ['rows', 'record', 'done']],
    ['{"rows":7}', ['record', 'done']],
    ['false', ['flag', 'done']],
    ['7', ['number', 'done']],
    ['null', ['listOrNone', 'done']],
    ['', ['listOrNone', 'done']],
    ['\n<!doctype html>', []],
  ])('%j is accepted only by the methods %j', async (body, met) => {
    answer = (response) => response.end(body);
    for (const [name, ask] of Object.entries(expectations)) {
      const outcome = await ask().then(
        () => 'met',
        (error) => error.name,
      );
      expect([name, outcome]).toEqual([name, met.includes(name) ? 'met' : 'ServiceError']);
    }
  });
});

test.each([
  ['an absent text and an absent list', '{}', { name: '', rows: [] }],
  [
    'the fields of each row',
    '{"name":"a","rows":[{},{"id":0,"x":1}]}',
    { name: 'a', rows: [{ id: 7 }, { id: 0, x: 1 }] },
  ],
])('%s can have a default', async (_, body, value) => {
  answer = (response) => response.end(body);
  type Answer = { name: string; rows: { id: number }[] };
  expect(await HttpClient.get(main('')).record<Answer>({ name: '', rows: [{ id: 7 }] })).toStrictEqual(value);
});

describe('a call with a second factor', () => {
  const code = { token: '12345678', value: 'a@b.ar', channel: 'EMAIL' };

  test.each([
    ['the key of a secure phone, never the code', 'KEY', code, { amount: 1, publicKeyOfSecurePhone: 'KEY' }],
    ['the code if the phone isn’t secure', null, code, { amount: 1, secondFactorToken: '12345678' }],
    ['neither a key nor a code if both are missing', null, null, { amount: 1 }],
  ])('carries %s', async (_, key, secondFactor, body) => {
    SessionStore.user.deviceCode = 'entry';
    jest.mocked(keychain.getItem).mockResolvedValue(key);
    await (await HttpClient.securePost(main('api/v1/transfer'), { amount: 1 }, secondFactor)).json();
    expect(JSON.parse(calls[0]?.body ?? '')).toEqual(body);
    expect(keychain.getItem).toHaveBeenCalledWith('entry');
  });
});
