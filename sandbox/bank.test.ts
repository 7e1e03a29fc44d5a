import assert from 'node:assert/strict';
import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { beforeEach, test } from 'node:test';

import { createApp } from './createApp.ts';
import { clients } from './frame/authorise.ts';
import { addMonths, dayOf, timeOf } from './frame/calendar.ts';
import type { Account } from './frame/Ledger.ts';
import { Refusal } from './frame/Refusal.ts';

process.loadEnvFile('.env');
const { app, current } = await createApp();

type Options = {
  method?: string;
  body?: object;
  authorization?: string;
  cookie?: string;
  xsrf?: string;
  unit?: string;
};

async function call(path: string, options: Options = {}) {
  const { method = 'GET', body, authorization = '', cookie, xsrf, unit } = options;
  const headers = {
    authorization,
    ...(cookie && { cookie }),
    ...(xsrf && { 'x-xsrf-token': xsrf }),
    ...(unit && { 'x-uow': unit }),
  };
  const answer = await app.request(path, { method, headers, ...(body && { body: JSON.stringify(body) }) });
  const text = await answer.text();
  return {
    status: answer.status,
    answer: text ? JSON.parse(text) : undefined,
    cookies: answer.headers.getSetCookie(),
  };
}

const hash = (password: string) => createHash('sha512').update(password).digest('hex');
const login = (username = 'cliente', password = 'Demo1234') =>
  call('/lumonet/api/v1/user/login', {
    method: 'POST',
    body: { username, password: hash(password) },
    authorization: clients().lumonet,
  });
const products = (token: string) =>
  call('/lumonet/api/v1/account/products', { authorization: `Bearer ${token}` });

const refusesWith = (code: string) => (error: unknown) => error instanceof Refusal && error.code === code;
const later = (minutes: number) => new Date(current().clock.now().getTime() + minutes * 60_000);

beforeEach(() => call('/sandbox/reset', { method: 'POST' }));

test('each group of paths accepts only its own credentials', async () => {
  const { token } = (await login()).answer;
  const { lumonet, onboarding } = clients();
  const bearer = `Bearer ${token}`;
  const sms = '/lumonet/api/v1/second-factor/phone-validation/unauthenticated/start';
  for (const [path, authorization, isLetIn] of [
    ['/lumonet/api/v1/account/products', bearer, true],
    ['/lumonet/api/v1/account/products', lumonet, false],
    ['/lumonet/api/v1/account/products', 'Bearer ', false],
    ['/lumonet/api/v1/tooltip', lumonet, true],
    ['/lumonet/api/v1/tooltip', bearer, false],
    ['/lumonet/api/v1/tooltip', onboarding, false],
    ['/lumonet/api/v1/template/pricing-savings-account', lumonet, true],
    ['/lumonet/api/v1/template/product/tyc/html/LOAN_NEW', lumonet, false],
    ['/onboarding/api/v1/nothing', onboarding, true],
    ['/onboarding/api/v1/nothing', lumonet, false],
    [sms, 'Bearer ', true],
  ] as const) {
    const { status } = await call(path, { authorization });
    assert.equal(status !== 401, isLetIn, `${path} with ${authorization}`);
  }
});

test('a session ends at logout or after 30 minutes without a call, but survives a moved clock and a reset', async (test) => {
  const { token } = (await login()).answer;
  test.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  for (const now of [later(60), later(-60)]) {
    await call('/sandbox/clock', { method: 'POST', body: { now } });
    test.mock.timers.tick(29 * 60_000);
    assert.equal((await products(token)).status, 200);
  }
  test.mock.timers.tick(31 * 60_000);
  assert.equal((await products(token)).status, 401);

  const { token: second, cuil } = (await login()).answer;
  await call(`/lumonet/api/v1/user/logout/${cuil}`, {
    method: 'POST',
    body: { token: second },
    authorization: `Bearer ${second}`,
  });
  assert.equal((await products(second)).status, 401);
});

test('a refused login names its reason by a code that the app knows', async () => {
  for (const [username, password, status, message] of [
    ['nadie', 'Demo1234', 401, 'UNAUTHORIZED'],
    ['cliente', 'demo1234', 401, 'UNAUTHORIZED'],
    ['enrevision', 'demo1234', 401, 'UNAUTHORIZED'],
    ['bloqueado', 'Demo1234', 409, 'CREDENTIALS_BLOCKED'],
    ['enrevision', 'Demo1234', 409, 'OB_IN_REVISION'],
    ['clavevieja', 'Demo1234', 401, 'SHA512'],
  ] as const) {
    const refused = await login(username, password);
    assert.deepEqual([refused.status, refused.answer.message], [status, message], username);
  }
  await login('cliente', 'wrong');
  await login('cliente', 'wrong');
  assert.equal((await login()).answer.message, 'LOGIN_ATTEMPTS_FAILED');
});

test('a new password ends all open sessions, all links for choosing a password, and the keys of all phones', async () => {
  const { token, code: device } = (await login()).answer;
  const person = { documentNumber: '30123456', username: 'cliente' };
  const customer = current().customer(person);
  customer.biometricKeys.set(device, 'key');
  customer.securePhones.push('key');
  const post = async (path: string, body: object) =>
    (await call(`/lumonet/api/v1/${path}`, { method: 'POST', body, authorization: clients().lumonet }))
      .status;
  const byPhone = 'second-factor/phone-validation/unauthenticated';
  const proving = async (path: string, body: object) =>
    (await call(`/lumonet/api/v1/${byPhone}/${path}`, { method: 'POST', body, authorization: 'Bearer ' }))
      .status;
  const newest = () => current().outbox.messages[0];
  const linked = async () => {
    assert.equal(await post('user/forbidden/password/start', person), 200);
    return newest()?.link?.split('/').at(-1);
  };
  const choose = (link: string | undefined, password: string) =>
    post('user/forbidden/password/finish', { ...person, password: hash(password), token: link });

  assert.equal(await post('user/forbidden/password/start', person), 403);
  customer.phone.number = '45550101'; // mobile numbers may begin like those of landlines
  await proving('send-sms', person);
  assert.equal(await proving('finish', { dni: person.documentNumber, code: newest()?.code }), 200);
  const [first, second] = [await linked(), await linked()];
  assert.equal(await choose(second, 'Nueva4567'), 200);
  assert.equal((await products(token)).status, 401);
  const authorization = `Bearer ${(await login('cliente', 'Nueva4567')).answer.token}`;
  const read = async (path: string) => (await call(`/lumonet/api/v1/${path}`, { authorization })).answer;
  assert.equal(await read('user/public-key/active'), false);
  assert.deepEqual(await read('secure-phone/is-secure?publicKey=key'), { secure: false });
  assert.deepEqual([await choose(second, 'Otra45678'), await choose(first, 'Otra45678')], [409, 409]);
  assert.equal(await post('user/forbidden/password/start', person), 403);
});

test('a fingerprint logs in with a signature of its key, on its own phone only, until the key is removed', async () => {
  const { publicKey, privateKey } = generateKeyPairSync('ed25519');
  const loginBy = async (userName: string, signed = userName, code?: string) => {
    const privateDataEncoded = sign(null, Buffer.from(signed), privateKey).toString('base64');
    const body = { username: userName, code, privateDataBiometric: { userName, privateDataEncoded } };
    const answer = await call('/lumonet/api/v1/user/login', {
      method: 'POST',
      body,
      authorization: clients().lumonet,
    });
    return answer.status;
  };
  const authorization = `Bearer ${(await login()).answer.token}`;
  assert.equal(await loginBy('cliente'), 401);
  const path = '/lumonet/api/v1/user/public-key';
  const publicKeyAlgoritm = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  await call(path, { method: 'POST', body: { publicKeyAlgoritm }, authorization });
  assert.equal(await loginBy('cliente'), 200);
  assert.equal(await loginBy('cliente', 'amigo'), 401);
  assert.equal(await loginBy('amigo'), 401);
  // Three wrong passwords would block the customer; three wrong signatures don't.
  for (let tries = 0; tries < 3; tries += 1) assert.equal(await loginBy('cliente', 'cliente', 'other'), 401);
  assert.equal(await loginBy('cliente'), 200);
  await call(path, { method: 'DELETE', authorization });
  assert.equal(await loginBy('cliente'), 401);
});

test('a change needs the XSRF token of the first answer, whose cookies come in the order that the app reads', async () => {
  const { cookies } = await call('/lumonet/api/v1/tooltip', { authorization: clients().lumonet });
  // A phone gets all cookies as one text.
  const xsrf = /HttpOnly, XSRF-TOKEN=([^;]+)/.exec(cookies.join(', '))?.[1];
  const cookie = cookies.map((text) => text.split(';')[0]).join('; ');
  assert.ok(xsrf);
  const change = {
    method: 'POST',
    body: { flowType: 'transfers' },
    authorization: clients().lumonet,
    cookie,
  };
  const path = '/lumonet/api/v1/flows-status/status';
  assert.equal((await call(path, change)).status, 403);
  assert.equal((await call(path, { ...change, xsrf: 'other' })).status, 403);
  assert.equal((await call(path, { ...change, xsrf })).status, 200);
});

test('pages of other origins can’t change anything, and calls to foreign host names are refused', async () => {
  const statusOf = async (host: string, headers: Record<string, string>, method = 'POST') => {
    const options = method === 'POST' ? { method, headers, body: '{}' } : { headers };
    return (await app.request(`http://${host}:8081/sandbox/clock`, options)).status;
  };
  for (const [origin, status] of [
    ['http://localhost:8081', 200],
    ['https://localhost:8081', 200], // as a cloud environment's proxy may send it
    ['http://localhost:3000', 403],
    ['https://other.example', 403],
    ['null', 403],
  ] as const)
    assert.equal(await statusOf('localhost', { origin }), status, origin);
  const forwarded = { origin: 'https://cloud.example', 'x-forwarded-host': 'cloud.example' };
  assert.equal(await statusOf('localhost', forwarded), 200);
  assert.equal(await statusOf('localhost', { ...forwarded, origin: 'https://other.example' }), 403);
  assert.equal(await statusOf('localhost', {}), 200); // not from a browser
  assert.equal(await statusOf('localhost.example', {}, 'GET'), 403);
  // Other sites can't embed the bank's page either, to make people click on it.
  const { headers } = await app.request('/sandbox');
  assert.match(headers.get('content-security-policy') ?? '', /frame-ancestors 'self'/);
});

test('an operation moves all of its money or none, and no money appears or gets lost', () => {
  const { ledger } = current();
  const [pesos, dollars] = ledger.of('cliente') as [Account, Account];
  const friend = ledger.find({ owner: 'amigo', currency: 'ARS' });
  const before = pesos.balance;
  const leg = { kind: 'transferOut', description: 'Prueba' } as const;

  ledger.move({ amount: 12_345, from: { account: pesos, ...leg }, to: { account: friend, ...leg } });
  assert.equal(pesos.balance, before - 12_345);
  assert.equal(friend.movements.at(-1)?.amount, 12_345);
  for (const [move, code] of [
    [
      { amount: pesos.balance + 1, from: { account: pesos, ...leg }, to: { account: friend, ...leg } },
      'INSUFICIENT_BALANCE',
    ],
    [
      { amount: 100, from: { account: pesos, ...leg }, to: { account: dollars, ...leg } },
      'CURRENCIES_NOT_MATCH',
    ],
    [{ amount: 0.5, from: { account: pesos, ...leg } }, 'INVALID_AMOUNT'],
    [{ amount: -5, from: { account: pesos, ...leg } }, 'INVALID_AMOUNT'],
    [
      { amount: 5, to: { account: ledger.find({ owner: 'dolarbloqueado', currency: 'USD' }), ...leg } },
      'CREDIT_BLOCKED',
    ],
  ] as const)
    assert.throws(() => ledger.move(move), refusesWith(code));
  assert.equal(pesos.balance, before - 12_345);

  for (const currency of ['ARS', 'USD', 'EUR'] as const) {
    const held = ledger.accounts.filter((account) => account.currency === currency);
    assert.equal(
      held.reduce((sum, { balance }) => sum + balance, ledger.outside[currency]),
      0,
    );
  }
});

test('a customer has two years of movements, in which every balance follows from the one before', () => {
  for (const { movements, balance } of current().ledger.of('cliente')) {
    assert.ok(movements.length > 50);
    let sum = 0;
    for (const movement of movements) {
      sum += movement.amount;
      assert.equal(movement.balance, sum);
      assert.ok(sum >= 0);
    }
    assert.equal(balance, sum);
    const times = movements.map(({ at }) => at);
    assert.deepEqual(times, times.toSorted());
    assert.ok((times[0] ?? '') < addMonths(dayOf(new Date()), -23));
  }
});

test('moving the clock ahead adds monthly salaries and weekly purchases', () => {
  const { ledger, clock } = current();
  const { movements } = ledger.find({ owner: 'cliente', currency: 'ARS' });
  const known = movements.length;
  clock.set(later(95 * 24 * 60));
  const since = movements.slice(known);
  const times = since.map(({ at }) => at);
  assert.deepEqual(times, times.toSorted());
  assert.ok(since.filter(({ description }) => description === 'Acreditación de haberes').length >= 3);
  assert.ok(since.filter(({ kind }) => kind === 'purchase').length > 3 * 12);
});

test('a daily limit can’t be exceeded, and starts again at midnight in Buenos Aires', () => {
  const { limits, ledger, clock } = current();
  const account = ledger.find({ owner: 'cliente', currency: 'ARS' });
  clock.set(new Date('2027-03-10T23:30:00-03:00'));
  const { total } = limits.of(account, 'TRANSFER');
  limits.use(account, 'TRANSFER', total - 100);
  assert.throws(() => limits.use(account, 'TRANSFER', 101), refusesWith('NO_LIMIT_AVAILABLE'));
  assert.equal(limits.of(account, 'TRANSFER').left, 100);
  clock.set(later(31));
  assert.equal(limits.of(account, 'TRANSFER').left, total);
});

test('a code is valid once per step, for ten minutes, and until the third wrong attempt', () => {
  const { codes, outbox, clock } = current();
  const sent = () => {
    codes.send('cliente', 'EMAIL');
    return outbox.messages[0]?.code ?? '';
  };
  const check = (code: string, step = 'transfer') => codes.check('cliente', 'EMAIL', code, step);
  const refused = refusesWith('INVALID_TOKEN');

  const first = sent();
  assert.match(first, /^\d{8}$/);
  check(first, 'contact');
  check(first, 'order');
  assert.throws(() => check(first, 'order'), refused);
  assert.throws(() => codes.check('amigo', 'EMAIL', first, 'contact'), refused);

  const second = sent();
  assert.throws(() => check(first), refused);
  clock.set(later(11));
  assert.throws(() => check(second), refused);

  const third = sent();
  for (const _ of [1, 2, 3]) assert.throws(() => check('nothing'), refused);
  assert.throws(() => check(third), refused);

  codes.send('cliente', 'SMS', 'To a number that may be anybody’s', 'phone');
  const foreign = outbox.messages[0]?.code;
  assert.throws(() => codes.check('cliente', 'SMS', foreign, 'recovery'), refused);
  codes.check('cliente', 'SMS', foreign, 'phone');
});

test('moving the clock runs all jobs that were planned until then, each at its own time', () => {
  const { clock } = current();
  const start = clock.now().getTime();
  const done: number[] = [];
  const everyDay = () => {
    done.push(Math.round((clock.now().getTime() - start) / 86_400_000));
    clock.after(86_400_000, everyDay);
  };
  clock.after(86_400_000, everyDay);
  clock.runDue();
  assert.deepEqual(done, []);
  clock.set(new Date(start + 3.5 * 86_400_000));
  assert.deepEqual(done, [1, 2, 3]);
});

test('moving the clock back resets the bank, which then has no movements from the future', async () => {
  const before = current();
  const move = async (days: number) => {
    const now = new Date(Date.now() + days * 86_400_000);
    await call('/sandbox/clock', { method: 'POST', body: days ? { now } : {} });
  };
  await move(0);
  await move(30);
  assert.equal(current(), before);
  for (const days of [-2, 0]) {
    await move(1);
    await move(days);
    const { ledger, clock } = current();
    const now = timeOf(clock.now());
    assert.equal(clock.today(), dayOf(new Date(Date.now() + days * 86_400_000)));
    for (const { movements } of ledger.accounts) assert.ok((movements.at(-1)?.at ?? '') <= now);
  }
});

test('a planned fault affects only calls of its path, and only as often as requested', async () => {
  const { token } = (await login()).answer;
  await call('/sandbox/faults', {
    method: 'POST',
    body: { path: 'api/v1/account/*', status: 503, times: 2 },
  });
  await call('/sandbox/faults', {
    method: 'POST',
    body: { path: '/lumonet/api/v1/account/products', body: [] },
  });
  const given = [];
  for (const _ of [1, 2, 3, 4]) given.push(await products(token));
  assert.deepEqual(
    given.map(({ status }) => status),
    [503, 503, 200, 200],
  );
  assert.deepEqual(given[2]?.answer, []);
  assert.equal(given[3]?.answer.length, 2);
});

test('a call that a browser repeats is carried out once, and nobody else gets its answer', async () => {
  const { token } = (await login()).answer;
  const ask = (authorization: string) =>
    call('/lumonet/api/v1/second-factor/send', { authorization, unit: 'abcdefghij' });
  const before = current().outbox.messages.length;
  assert.deepEqual(
    [(await ask(`Bearer ${token}`)).status, (await ask(`Bearer ${token}`)).status],
    [200, 200],
  );
  assert.equal(current().outbox.messages.length, before + 1);
  assert.equal((await ask('Bearer ')).status, 401);
});

test('the log of requests shows the kind of credentials, but no secrets', async () => {
  const { token } = (await login()).answer;
  await products(token);
  const proofs = 'proof-of-mail;proof-of-phone';
  const body = JSON.stringify({ code: '8642' }); // a code from an SMS
  const headers = { authorization: `Bearer ${token}`, 'X-2FA': proofs };
  await app.request('/lumonet/api/v1/loan', { method: 'POST', headers, body });
  const log = JSON.stringify((await call('/sandbox/requests')).answer);
  for (const secret of [
    token,
    proofs,
    '"8642"',
    hash('Demo1234'),
    process.env.EXPO_PUBLIC_LUMONET_CLIENT_SECRET,
    clients().lumonet,
  ])
    assert.ok(!log.includes(String(secret)));
  assert.match(log, /"authorization":"Bearer <token>"/);
  assert.match(log, /"authorization":"Basic <lumonet client>"/);
});

test('large requests can’t fill the bank’s memory', async () => {
  const path = '/lumonet/api/v1/flows-status/status';
  const send = async (body: string, authorization = '') =>
    (await app.request(path, { method: 'POST', headers: { authorization }, body })).status;
  const long = JSON.stringify({ flowType: Array.from({ length: 20_000 }, () => ({})) });
  assert.equal(await send(long), 401);
  assert.equal(await send(long, clients().lumonet), 200);
  assert.equal(await send(' '.repeat(25_000_000), clients().lumonet), 413);
  for (const { body } of current().requests) assert.ok((JSON.stringify(body) ?? '').length < 100);
});
