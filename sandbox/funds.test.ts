import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { FciFund, FciTenure } from '../src/services/FciService.types.ts';
import { openBank } from './testing/openBank.ts';

const { current, customer, reset, emailed, daysLater, balance } = await openBank();
beforeEach(reset);

const ask = async <Answer>(path: string, username = 'cliente'): Promise<Answer> =>
  customer(username)('GET', `fci/${path}`);
const holdings = async (username?: string) => (await ask<FciTenure>('tenure', username)).tenure ?? [];

async function order(kind: 'subscription' | 'rescue', amount: number, change = {}, username = 'inversora') {
  const { account } = await ask<FciTenure>('tenure', username);
  return customer(username)('POST', `fci/${kind}`, {
    account,
    amount,
    cuil: current().customer({ username }).documentNumber,
    fciSpecie: '14296',
    shareCount: amount / 40,
    secondFactorToken: emailed(username),
    ...change,
  });
}

test('a subscription is pending, then settled, and can be sold in part and then to the last cent', async () => {
  const before = balance('inversora', 'ARS');
  assert.equal(await order('subscription', 10_000.55), undefined);
  assert.equal(balance('inversora', 'ARS'), before - 1_000_055);
  const running = { specie: '14296', fciName: 'Lumo Renta Pesos', status: 'PENDING' };
  assert.deepEqual(await holdings('inversora'), [{ ...running, investmentAmount: 10_000.55 }]);

  daysLater(1 / 24);
  assert.deepEqual(await holdings('inversora'), [
    { ...running, status: 'OK', totalAmount: 10_000.55, performanceAmount: 0 },
  ]);
  assert.equal(await order('rescue', 4000), undefined);
  assert.equal(balance('inversora', 'ARS'), before - 600_055);
  assert.deepEqual(
    (await holdings('inversora')).map(({ totalAmount, investmentAmount }) => totalAmount ?? investmentAmount),
    [10_000.55, -4000],
  );
  assert.equal(await order('rescue', 6000.56), 'INSUFFICIENT_FUNDS');
  assert.equal(await order('rescue', 6000.55), undefined);
  daysLater(1 / 24);
  assert.deepEqual(await holdings('inversora'), []);
});

test('two years of movements agree with the holding, its history and its interest', async () => {
  const call = customer('cliente');
  const { cuil } = current().customer({ username: 'cliente' });
  const { results: orders } = await call('POST', 'fci/operations', { pageSize: 100 });
  const invested = orders.filter(({ fciSpecie }: { fciSpecie: string }) => fciSpecie === '14296');
  const kept = invested.reduce(
    (sum: number, { type, amount }: { type: string; amount: number }) =>
      sum + (type === 'SUBSCRIPTION' ? amount : -amount),
    0,
  );
  const [held] = (await holdings()).filter(({ specie }) => specie === '14296');
  const { totalInterest } = await ask<{ totalInterest: number }>('acumulated-interest?fciSpecie=14296');
  assert.ok(invested.length > 20);
  assert.equal(held?.totalAmount?.toFixed(2), (kept + totalInterest).toFixed(2));
  for (const unit of ['DAY', 'MONTH']) {
    const points = await ask<{ date: string; tenure: number }[]>(
      `historical-tenure?documentNumber=${cuil}&fundId=101&unitTime=${unit}&limit=5`,
    );
    assert.equal(points.length, 5);
    assert.deepEqual(points.at(-1), { date: current().clock.today(), tenure: held?.totalAmount });
  }
});

test('a customer who only invests in funds gets monthly statements', async () => {
  const statements = () => customer('contope')('GET', 'exchanges/dollar-mep/statement-history');
  assert.deepEqual(await statements(), { dates: [] });
  assert.equal(await order('subscription', 10_000, {}, 'contope'), undefined);
  daysLater(32);
  const { dates } = await statements();
  assert.ok(dates.length > 0);
  const { number } = current().ledger.find({ owner: 'contope', currency: 'ARS' });
  const path = `exchanges/dollar-mep/summary?date=${dates.at(-1)}&account=${number}`;
  assert.ok((await customer('contope')('GET', path)).template);
});

test('a closed fund refuses subscriptions, and lets customers sell 80 % of their holding', async () => {
  await order('subscription', 10_000);
  daysLater(1 / 24);
  current().switchedOn.add('fundsClosed');
  assert.equal((await ask<FciFund[]>('funds'))[0]?.fundStatus, 'CLOSED');
  assert.equal(await order('subscription', 10_000), 'MARKET_UNAVAILABLE');
  assert.equal(await order('rescue', 8000.01), 'INSUFFICIENT_FUNDS');
  assert.equal(await order('rescue', 8000), undefined);
  daysLater(4);
  const [left] = await holdings('inversora');
  assert.ok((left?.totalAmount ?? 0) >= 2000);
  assert.equal(left?.investmentAmount, undefined);
});

test('customers who may not trade dollars until they send documents still invest in funds', async () => {
  assert.equal(await order('subscription', 10_000, {}, 'sincomprobar'), undefined);
});

test('an invalid subscription is refused before its code is used up', async () => {
  const before = balance('inversora', 'ARS');
  for (const [change, code] of [
    [{ amount: 999.99 }, 'INVALID_AMOUNT'],
    [{ amount: before / 100 + 0.01 }, 'INSUFFICIENT_FUNDS'],
    [{ fciSpecie: '0' }, 'FUND_NOT_FOUND'],
    [{ cuil: '1' }, 'FORBIDDEN'],
    [{ account: { accountNumber: '1' } }, 'ACCOUNT_NOT_EXISTS'],
    [{ secondFactorToken: '' }, 'INVALID_TOKEN'],
  ] as const) {
    assert.equal(await order('subscription', 5000, change), code);
  }
  assert.equal(balance('inversora', 'ARS'), before);
});
