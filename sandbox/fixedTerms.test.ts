import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { FixedTermRow } from '../src/services/FixedTermService.types.ts';
import { addMonths } from './frame/calendar.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, emailed, balance, daysLater } = await openBank();
beforeEach(reset);

const orderOf = (currency: 'ARS' | 'USD', change = {}) => ({
  account: { cbu: current().ledger.find({ owner: 'cliente', currency }).cbu },
  capital: 1000.5,
  term: 45,
  rate: currency === 'USD' ? 0.5 : 29,
  instruction: 'CREDIT_ALL',
  secondFactorToken: emailed('cliente'),
  ...change,
});
const history = (since = ''): Promise<FixedTermRow[]> =>
  customer('cliente')('GET', `fixed-term/history?dateFrom=${since}`);

test('a deposit lowers the balance, and is paid out with interest on its last day, once', async () => {
  const before = balance('cliente', 'USD');
  const { operation } = await customer('cliente')('POST', 'fixed-term', orderOf('USD'));
  assert.equal(balance('cliente', 'USD'), before - 100_050);
  const own = async () => (await history()).find((row) => row.operation === operation);

  daysLater(44);
  assert.equal((await own())?.statusType, 'ACTIVE');
  assert.equal(balance('cliente', 'USD'), before - 100_050);
  daysLater(1);
  daysLater(30);
  assert.equal((await own())?.statusType, 'INACTIVE');
  assert.equal(balance('cliente', 'USD'), before + 62);
});

test('a renewed deposit runs for another term, with or without its interest', async () => {
  for (const [instruction, kept, paid] of [
    ['RENEW_ONLY_CAPITAL', 1000.5, 3577],
    ['AUTOMATICALLY_RENEW', 1036.27, 0],
  ] as const) {
    await reset();
    await customer('cliente')('POST', 'fixed-term', orderOf('ARS', { instruction }));
    const account = current().ledger.find({ owner: 'cliente', currency: 'ARS' });
    daysLater(45);
    const running = (await history()).filter(
      (row) => row.statusType === 'ACTIVE' && row.instruction === instruction && row.currency === 'ARS',
    );
    assert.deepEqual(
      running.map(({ amount }) => amount),
      [kept],
    );
    const returned = account.movements.filter(
      ({ reference, amount }) => reference === '45 días' && amount > 0,
    );
    assert.equal(
      returned.reduce((sum, { amount }) => sum + amount, 0),
      paid,
    );
  }
});

test('all past monthly deposits were paid out, except the one that is still running', async () => {
  const { movements, balance: now } = current().ledger.find({ owner: 'cliente', currency: 'ARS' });
  const pesos = (await history()).filter(({ currency }) => currency === 'ARS');
  const made = pesos.filter(({ statusType }) => statusType === 'INACTIVE');
  const returned = movements.filter(({ description }) => description === 'Vencimiento de plazo fijo');
  assert.ok(made.length >= 11);
  assert.deepEqual(
    returned.slice(-made.length).map(({ amount }) => amount),
    made.map(({ amount, interests }) => Math.round((amount + interests) * 100)),
  );
  assert.equal(movements.at(-1)?.balance, now);
  assert.ok(movements.every(({ at }, index) => at >= (movements[index - 1]?.at ?? '')));
});

test('a deposit is refused if it exceeds the balance, or if its rate, term, amount or code is invalid', async () => {
  const before = balance('cliente', 'ARS');
  for (const [change, code] of [
    [{ capital: before / 100 + 0.01 }, 'INSUFICIENT_BALANCE'],
    [{ rate: 300 }, 'UNEXPECTED_RATE_VARIATION'],
    [{ term: 29 }, 'INVALID_TERM'],
    [{ term: 366 }, 'INVALID_TERM'],
    [{ capital: -5000 }, 'INVALID_AMOUNT'],
    [{ secondFactorToken: '' }, 'INVALID_TOKEN'],
  ] as const) {
    assert.equal(await customer('cliente')('POST', 'fixed-term', orderOf('ARS', change)), code);
  }
  assert.equal(balance('cliente', 'ARS'), before);
});

test('the history of one year shows a deposit until a year after its end', async () => {
  const { operation } = await customer('cliente')(
    'POST',
    'fixed-term',
    orderOf('USD', { term: 360, rate: 2 }),
  );
  const isListed = async () =>
    (await history(addMonths(current().clock.today(), -12))).some((row) => row.operation === operation);
  daysLater(360 + 364);
  assert.ok(await isListed());
  daysLater(3);
  assert.ok(!(await isListed()));
});
