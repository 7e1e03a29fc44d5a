import { Request } from '@/services/http/Request';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { aliasConditions } from './aliasConditions';
import { changeAlias } from './changeAlias';

const account = { cbu: '1', alias: 'old.alias', currency: 'ARS' } as SavingAccount;
const bank = jest.spyOn(Request.prototype, 'execute');
const { current: store } = startStore();
const change = (currentAlias = 'old.alias') =>
  changeAlias({ account, currentAlias, newAlias: 'mi.alias-1', secondFactor: null });

beforeEach(() => {
  SessionStore.alias = { 1: 'old.alias' };
  AppActions.setAccounts({ accounts: [account, { ...account, cbu: '2' }] });
});

test.each([
  ['mi.alias-1', true, true],
  ['a.b-c', true, false],
  ['abcdefghijklmnopqrst', true, true],
  ['abcdefghijklmnopqrstu', true, false],
  ['mi_alias', false, true],
  ['mi alias', false, true],
  ['contraseña', false, true],
  ['', false, false],
])('"%s"', (alias, hasGoodLetters, hasGoodLength) => {
  expect(aliasConditions(alias)).toEqual({ hasGoodLetters, hasGoodLength });
});

test('an accepted alias stands everywhere at once', async () => {
  bank.mockResolvedValueOnce(undefined);
  expect((await change()).text).toBe('Tu alias fue modificado correctamente');
  expect(SessionStore.alias).toEqual({ 1: 'mi.alias-1' });
  expect(store?.getState().app.accounts.map(({ alias }) => alias)).toEqual(['mi.alias-1', 'old.alias']);
});

test('an account without an alias is given one, others are changed', async () => {
  bank.mockResolvedValue(undefined);
  await change('');
  await change();
  const sent = bank.mock.contexts.slice(-2) as unknown as { method: string; body: object }[];
  expect(sent.map(({ method, body }) => [method, Object.keys(body)])).toEqual([
    ['POST', ['cbu', 'currentAlias', 'newAlias', 'alias']],
    ['PUT', ['cbu', 'currentAlias', 'newAlias']],
  ]);
});

const answer = (status: number, body: { code?: string; errorCode?: string; message?: string }) =>
  new ServiceError(status, body.code, body.message, {}, body);

test.each([
  ['is taken', answer(409, { code: 'CHANGE_ALIAS_DUPLICATED' }), /ya está en uso/],
  ['comes with a wrong code', answer(422, { errorCode: 'INVALID_TOKEN', message: 'x' }), /código/],
  ['is refused for a reason', answer(422, { message: 'No en feriados' }), /^No en feriados$/],
  ['is refused without one', answer(500, {}), /^Intentá de nuevo más tarde\.$/],
  ['does not reach the bank', new ServiceError(0, 0, 'Network Error'), /^Intentá de nuevo más tarde\.$/],
])('an alias that %s: the old one stays', async (_, error, text) => {
  bank.mockRejectedValueOnce(error);
  expect(await change()).toEqual({ title: 'Error', text: expect.stringMatching(text) });
  expect(SessionStore.alias).toEqual({ 1: 'old.alias' });
});
