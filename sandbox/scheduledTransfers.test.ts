import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import type { TransferRecord } from '../src/services/TransferService.types.ts';
import { addDays, dayOf, momentOf, timeOf, weekday } from './frame/calendar.ts';
import { openBank } from './testing/openBank.ts';
import { findDestination } from './transfers/directory.ts';
import { nextRun } from './transfers/nextRun.ts';

const { current, customer, reset, emailed, balance } = await openBank();
const API = 'programmable/transfer';

// At noon, so that the time of day at which the tests run makes no difference.
beforeEach(async () => {
  await reset();
  setTime(dayOf(new Date()), 12);
});
const setTime = (day: string, hour: number) => current().clock.set(momentOf(day, hour));

test('the next run follows from the frequency, and the 31st returns after a shorter month', () => {
  for (const [type, first, last, next] of [
    ['UNIQUE', '2027-01-31', '2027-01-31', undefined],
    ['ONEWEEK', '2026-12-27', '2026-12-27', '2027-01-03'],
    ['ONEWEEK', '2026-12-27', '2027-01-04', '2027-01-10'],
    ['TWOWEEK', '2027-02-21', '2027-02-21', '2027-03-07'],
    ['MONTH', '2027-01-31', '2027-01-31', '2027-02-28'],
    ['MONTH', '2027-01-31', '2027-02-28', '2027-03-31'],
    ['MONTH', '2028-01-30', '2028-01-30', '2028-02-29'],
  ] as const) {
    assert.equal(nextRun(type, first, last), next, `${type} from ${first} after ${last}`);
  }
});

function orderOf(username: string, change = {}) {
  const { cbu, currency } = current().ledger.find({ owner: username, currency: 'ARS' });
  const destinationCBU = findDestination(current(), 'club.norte')?.cbu;
  const ejecutionDate = addDays(current().clock.today(), 2);
  return {
    amount: 1500.5,
    concept: 'RENT',
    currency,
    originCBU: cbu,
    destinationCBU,
    programmableType: 'ONEWEEK',
    ejecutionDate,
    secondFactorToken: emailed(username),
    ...change,
  };
}
const historyOf = async (username: string): Promise<TransferRecord[]> => {
  const today = current().clock.today();
  const path = `transfer?page=1&pageSize=15&sinceDate=${today}&untilDate=${today}&programmablesPending=true`;
  return (await customer(username)('GET', path)).results;
};

test('a weekly transfer is made on its day at eight, stops while it is paused, and then continues', async () => {
  const today = current().clock.today();
  const sunday = addDays(today, 7 - (weekday(today) % 7));
  const before = balance('amigo', 'ARS');
  assert.equal(await customer('amigo')('POST', API, orderOf('amigo', { ejecutionDate: sunday })), undefined);
  const series = async () => (await customer('amigo')('GET', `${API}/history`))[0];

  setTime(sunday, 7.9);
  assert.equal((await series()).ejecutionDate, sunday);
  assert.equal(balance('amigo', 'ARS'), before);
  setTime(sunday, 8.1);
  assert.equal((await series()).ejecutionDate, addDays(sunday, 7));
  assert.equal(balance('amigo', 'ARS'), before - 150_050);
  const [made] = await historyOf('amigo');
  assert.partialDeepStrictEqual(made, { programmable: true, concept: 'ALQ', updated: `${sunday}T08:00:00` });

  const edit = async (programmableEstate: string) => {
    const { groupProgramed, ejecutionDate, amount, programmableType } = await series();
    return customer('amigo')('POST', `${API}/edit`, {
      groupProgrammed: groupProgramed,
      ejecutionDate,
      amount,
      programmableType,
      programmableEstate,
      secondFactorToken: emailed('amigo'),
    });
  };
  assert.equal(await edit('PAUSED'), undefined);
  setTime(addDays(sunday, 8), 12);
  assert.equal((await series()).ejecutionDate, addDays(sunday, 14));
  assert.equal(await edit('ACTIVE'), undefined);
  setTime(addDays(sunday, 14), 9);
  await series();
  assert.equal(balance('amigo', 'ARS'), before - 2 * 150_050);
});

test('a run without funds waits, can be made once by hand, and keeps its receipt', async () => {
  const order = orderOf('sindolares', { amount: 200_000, programmableType: 'UNIQUE' });
  assert.equal(await customer('sindolares')('POST', API, order), undefined);
  setTime(order.ejecutionDate, 9);
  assert.deepEqual(await customer('sindolares')('GET', `${API}/history`), []);
  const [pending] = await historyOf('sindolares');
  assert.equal(pending?.status, 'FAILED');

  const done = () =>
    customer('sindolares')('POST', `${API}/pending/edit?transferenceToken=${pending.token}`, {});
  assert.equal(await done(), 'TRANSFER_NOT_FOUND'); // it isn't paid yet
  const account = current().ledger.find({ owner: 'sindolares', currency: 'ARS' });
  const salary = { account, kind: 'deposit', description: 'Acreditación de haberes' } as const;
  current().ledger.move({ amount: 30_000_000, to: salary });
  const { token } = await customer('sindolares')('POST', 'transfer', {
    amount: 200_000,
    originReference: { reference: order.originCBU },
    destinationReference: { reference: order.destinationCBU },
    secondFactorToken: emailed('sindolares'),
  });
  assert.equal(await done(), undefined);
  assert.deepEqual(
    (await historyOf('sindolares')).map((record) => record.token),
    [token],
  );
  const ticket = await customer('sindolares')('POST', 'template/transfer-ticket-app', {
    token: pending.token,
  });
  assert.ok(ticket.template);
});

test('an invalid scheduled transfer is refused before its code is used up', async () => {
  const today = current().clock.today();
  const secondFactorToken = emailed('cliente');
  const refusals = {
    INVALID_DATE: { ejecutionDate: today },
    INVALID_TYPE: { programmableType: 'DAILY' },
    INVALID_AMOUNT: { amount: 0 },
    TRANSFER_BLOQUED_ERROR: { destinationCBU: 'cuenta.cerrada' },
    CURRENCIES_NOT_MATCH: { destinationCBU: 'paula.dolares' },
    INVALID_TOKEN: { secondFactorToken: undefined },
  };
  for (const [code, change] of Object.entries(refusals)) {
    const order = { ...orderOf('cliente'), secondFactorToken, ...change };
    assert.equal(await customer('cliente')('POST', API, order), code);
  }
  for (const ejecutionDate of ['2027-02-30', '27/12/2026', undefined]) {
    const order = { ...orderOf('cliente'), ejecutionDate };
    assert.equal(await customer('cliente')('POST', API, order), 'INVALID_DATE');
  }
  assert.equal(await customer('agendada')('POST', API, orderOf('agendada')), 'PROGRAMMABLE_LIMIT');
});

test('at 23:00 in Buenos Aires, a transfer can still be scheduled for the next day', async () => {
  const today = current().clock.today();
  setTime(today, 23);
  const tomorrow = addDays(today, 1);
  const order = orderOf('cliente', { ejecutionDate: tomorrow, programmableType: 'UNIQUE' });
  assert.equal(await customer('cliente')('POST', API, order), undefined);
  setTime(tomorrow, 9);
  const [made] = await historyOf('cliente');
  assert.equal(made?.updated, timeOf(momentOf(tomorrow, 8)));
});
