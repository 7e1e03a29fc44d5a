import { Request } from '@/services/http/Request';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';
import { ARRIVAL_MS } from '@/utils/bankNews';

import { aliasChanger } from './aliasChanger';
import { aliasConditions } from './aliasConditions';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

const account = { cbu: '1', alias: 'old.alias', currency: 'ARS' } as SavingAccount;

type Sent = { method: string; body: { newAlias: string } };
let sent: Sent[];
/** The alias that the bank has stored; `meet` is how it answers the next change. */
let known: string;
let meet: (newAlias: string) => void;

beforeEach(() => {
  jest.useFakeTimers();
  startStore();
  SessionStore.alias = { 1: 'old.alias' };
  sent = [];
  known = 'old.alias';
  meet = (newAlias) => {
    known = newAlias;
  };
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    const call = this as unknown as Sent;
    if (call.method === 'GET') return { alias: known };
    sent.push(call);
    return meet(call.body.newAlias);
  });
});
afterEach(() => jest.useRealTimers());

async function change(currentAlias = 'old.alias', newAlias = 'mi.alias-1') {
  const outcome = aliasChanger(account)({ currentAlias, newAlias, secondFactor: null });
  await jest.advanceTimersByTimeAsync(15_000);
  return outcome;
}

test.each([
  ['mi.alias-1', true, true],
  ['a.b-c', true, false],
  ['abcdefghijklmnopqrst', true, true],
  ['abcdefghijklmnopqrstu', true, false],
  ['mi_alias', false, true],
  ['mi alias', false, true],
  ['contraseña', false, true],
  ['', false, false],
])('the alias "%s" has valid letters: %s, a valid length: %s', (alias, hasGoodLetters, hasGoodLength) => {
  expect(aliasConditions(alias)).toEqual({ hasGoodLetters, hasGoodLength });
});

test('a first alias is created, a later one replaced, and the app shows the new one at once', async () => {
  expect((await change('')).text).toBe('Tu alias fue modificado correctamente');
  expect(SessionStore.alias).toEqual({ 1: 'mi.alias-1' });
  await change();
  expect(sent.map(({ method, body }) => [method, Object.keys(body)])).toEqual([
    ['POST', ['cbu', 'currentAlias', 'newAlias', 'alias']],
    ['PUT', ['cbu', 'currentAlias', 'newAlias']],
  ]);
});

const answer = (status: number, body: { code?: string; message?: string }) =>
  new ServiceError(status, body.code, body.message, {}, body);

test.each([
  ['is taken', answer(409, { code: 'CHANGE_ALIAS_DUPLICATED' }), /ya está en uso/],
  ['is sent with a wrong code', answer(422, { code: 'INVALID_TOKEN', message: 'x' }), /código/],
  ['is refused with a reason', answer(422, { message: 'No en feriados' }), /^No en feriados$/],
  ['is refused without a reason', answer(422, {}), /^Intentá de nuevo más tarde\.$/],
])('the old alias stays if the new one %s', async (_, error, text) => {
  meet = () => {
    throw error;
  };
  expect(await change()).toEqual({ title: 'Error', text: expect.stringMatching(text) });
  expect(SessionStore.alias).toEqual({ 1: 'old.alias' });
});

test('after a refusal, the app shows the alias that another device has set meanwhile', async () => {
  meet = () => {
    known = 'sol.mar';
    throw answer(409, { message: 'El alias ya cambió' });
  };
  expect(await change()).toEqual({ title: 'Error', text: 'El alias ya cambió' });
  expect(SessionStore.alias[1]).toBe('sol.mar');
});

test('after a lost answer, the alias counts as changed if the bank has the new one', async () => {
  meet = (newAlias) => {
    known = newAlias;
    throw new ServiceError(0);
  };
  expect(await change()).toMatchObject({ title: 'Información' });
  expect(SessionStore.alias[1]).toBe('mi.alias-1');
});

test('an alias that the bank changes a minute late stays the old one until then', async () => {
  meet = (newAlias) => {
    setTimeout(() => {
      known = newAlias;
    }, 60_000);
    throw new ServiceError(0);
  };
  expect(await change()).toMatchObject({ title: 'No sabemos si tu operación se hizo' });
  expect(SessionStore.alias[1]).toBe('old.alias');
  await jest.advanceTimersByTimeAsync(ARRIVAL_MS);
  expect(SessionStore.alias[1]).toBe('mi.alias-1');
});
