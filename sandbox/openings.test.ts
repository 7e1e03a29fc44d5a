import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { beforeEach, test } from 'node:test';

import { addresses } from './areas/addresses.ts';
import { createApp } from './createApp.ts';
import { clients } from './frame/authorise.ts';
import { packedPhoto } from './testing/packedPhoto.ts';

process.loadEnvFile('.env');
const { app, current } = await createApp();

const MINUTE = 60_000;
const password = createHash('sha512').update('Segura2026').digest('hex');
const address = {
  streetName: 'Belgrano',
  streetNumber: '100',
  floor: '',
  apartment: '',
  province: 6,
  locality: 606,
  postalCode: '5800',
  type: 'DELIVERY',
};
const document = {
  frontBase64: packedPhoto,
  backBase64: packedPhoto,
  firstName: 'JOSÉ',
  lastName: 'MUN\u0303OZ', // some keyboards send the ñ as two characters
  gender: 'M',
  number: '33444555',
  birthDate: '14/03/1994',
  order: '00123456789',
};

/** Calls the bank. Returns the answer, or the reason of a refusal. */
async function call(
  method: string,
  path: string,
  body: object = {},
  base: 'lumonet' | 'onboarding' = 'onboarding',
) {
  const answer = await app.request(`/${base}/api/v1/${path}`, {
    method,
    headers: { authorization: clients()[base] },
    body: JSON.stringify(body),
  });
  const text = await answer.text();
  const read = text ? JSON.parse(text) : undefined;
  return answer.ok ? read : (read.data?.reason ?? read.data?.step ?? read.message);
}

async function start(email = 'jose@correo.example') {
  const { id } = await call('POST', 'onboardings', { detail: { email } });
  const step = (method: string, path: string, body?: object) =>
    call(method, `onboardings/${id}/${path}`, body);
  assert.equal(await step('POST', 'validate-email', { email }), undefined);
  return { id, email, step };
}
type Opening = Awaited<ReturnType<typeof start>>;

/** Fills in everything before the user name. Returns the first refusal, if any. */
async function fill({ email, step }: Opening, person: object = {}) {
  const outcomes = [
    await step('PUT', 'document', { ...document, ...person }),
    await step('PUT', 'person', {
      images: ['NATURAL', 'SMILE'].map((imageType) => ({ imageType, imageBase64: packedPhoto })),
    }),
    await step('PUT', 'special-conditions/', { isPep: false }),
    await step('PUT', 'personal-details', { address, email }),
    await step('POST', 'complete-info'),
  ];
  return outcomes.find(Boolean);
}

const login = (username: string) => call('POST', 'user/login', { username, password }, 'lumonet');

beforeEach(() => app.request('/sandbox/reset', { method: 'POST' }));

test('an applicant becomes a customer, and can repeat the last steps until the first login', async () => {
  const friend = current().customer({ username: 'cliente' });
  const opening = await start();
  await opening.step('PUT', 'referred-code', { code: friend.referralCode });
  assert.equal(await fill(opening), undefined);
  for (const username of ['Jose_Perez', 'Jose_Munoz']) {
    assert.equal(await opening.step('PUT', 'credentials', { username, password }), undefined);
    assert.equal(await opening.step('POST', 'onboard'), undefined);
  }
  const { firstName, lastName } = await login('JOSE_munoz');
  assert.deepEqual([firstName, lastName], ['José', 'Muñoz']);
  assert.deepEqual(
    current()
      .ledger.of('jose_munoz')
      .map(({ currency, balance }) => [currency, balance]),
    [
      ['ARS', 500_000],
      ['USD', 0],
    ],
  );
  const [home] = addresses.of(current())(current().customer({ username: 'jose_munoz' }));
  assert.equal(home?.street, 'Belgrano');
  assert.equal(await opening.step('POST', 'onboard'), 'EMAIL_ALREADY_ONBOARDED');
});

test('new customers get accounts and aliases of their own, whatever their user names', async () => {
  for (const [username, number] of [
    ['cliente2', '33444555'],
    ['constructor', '33444556'],
    ['cliente_3', '33444557'],
  ]) {
    const opening = await start(`${username}@correo.example`);
    assert.equal(await fill(opening, { number }), undefined);
    await opening.step('PUT', 'credentials', { username, password });
    assert.equal(await opening.step('POST', 'onboard'), undefined);
    assert.equal((await login(username ?? '')).username, username);
  }
  const aliases = current().ledger.accounts.map(({ alias }) => alias);
  assert.equal(new Set(aliases).size, aliases.length);
  for (const alias of aliases) assert.match(alias, /^[a-z\d.-]{6,20}$/);
});

test('a review ends with a mail, whose link opens the account', async () => {
  const opening = await start();
  await app.request('/sandbox/flows', {
    method: 'POST',
    body: JSON.stringify({ flow: 'ob_in_revision', enabled: true }),
  });
  await fill(opening);
  await opening.step('PUT', 'credentials', { username: 'josem', password });
  await opening.step('POST', 'onboard');
  assert.equal(await login('josem'), 'OB_IN_REVISION');
  const again = { email: 'jose@correo.example' };
  assert.equal(await call('POST', 'validations/email', again, 'lumonet'), 'EMAIL_IN_PROCESS');

  current().clock.set(new Date(current().clock.now().getTime() + 2 * MINUTE));
  const [, id, token] =
    /credentials\/(.+)\/token\/(.+)$/.exec(current().outbox.messages[0]?.link ?? '') ?? [];
  const credentials = { username: 'josemunoz', password };
  assert.equal(
    await call('POST', `onboardings/${id}/create-user`, { ...credentials, token: 'guessed' }),
    'EXPIRED_TOKEN',
  );
  assert.equal(await call('POST', `onboardings/${id}/create-user`, { ...credentials, token }), undefined);
  assert.equal((await login('josemunoz')).username, 'josemunoz');
});

test('one person can begin two openings, and the first to be completed opens the accounts', async () => {
  const openings = [await start(), await start()];
  for (const opening of openings) {
    assert.equal(await fill(opening), undefined);
    assert.equal(await opening.step('PUT', 'credentials', { username: '_jose', password }), undefined);
  }
  assert.equal(await openings[1]?.step('POST', 'onboard'), undefined);
  await openings[0]?.step('PUT', 'credentials', { username: 'jose_2', password });
  assert.equal(await openings[0]?.step('POST', 'onboard'), 'CHECK_DOCUMENT_EXISTENCE');
  assert.equal((await login('_jose')).username, '_jose');
});

const known = { number: '41222333', firstName: 'Julieta', lastName: 'Arce', order: '00712345678' };
for (const [situation, person, outcome] of [
  ['is accepted if their data match the public register', { ...known, birthDate: '05/11/1998' }, undefined],
  ['is refused if the register has another birth date', known, 'DNI_AND_RENAPER_BIRTHDATE_INCONSISTENCY'],
  ['is refused if their document isn’t the latest one', { ...known, order: '00000000001' }, 'OBSOLETE_DNI'],
  ['is refused if they are a customer already', { number: '30123456' }, 'CHECK_DOCUMENT_EXISTENCE'],
  ['is refused if they are a minor', { birthDate: '14/03/2015' }, 'CHECK_AGE'],
  ['is refused if their birth date doesn’t exist', { birthDate: '00/00/0000' }, 'BAD_REQUEST'],
  ['is refused if a photo isn’t packed', { backBase64: '/9g=' }, 'BAD_REQUEST'],
] as const) {
  test(`an applicant ${situation}`, async () => {
    assert.equal(await fill(await start(), person), outcome);
  });
}
