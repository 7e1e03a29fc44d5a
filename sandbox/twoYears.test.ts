import assert from 'node:assert/strict';
import { test } from 'node:test';

import { addMonths, momentOf } from './frame/calendar.ts';
import { auditFrom } from './testing/auditFrom.ts';
import { openBank } from './testing/openBank.ts';
import { type Spending, spender, spendings } from './testing/spendings.ts';

const bank = await openBank();
const { clock, ledger } = bank.current();
const start = clock.today();
const audit = auditFrom(bank);

/** One customer of each kind, and "recien", whose account is opened by the test. */
const OWNERS = [
  'cliente',
  'amigo',
  'sindolares',
  'dolarbloqueado',
  'agendada',
  'efectivo',
  'inversora',
  'sincomprobar',
  'prestamo',
  'refinancia',
  'debito',
  'enmora',
  'recien',
];

/** Gives all orders of `spendings` for a customer, or only some of them. */
async function spend(owner: string, amount: number, ways: Spending[] = Object.values(spendings)) {
  for (const way of ways) {
    const me = spender(bank, owner, amount);
    const [path, body] = await way(me);
    const answer = await me.call('POST', path, { ...body, secondFactorToken: bank.emailed(owner) });
    assert.notEqual(typeof answer, 'string', `${path}: ${answer}`);
  }
}

test('accounts, lists and receipts of every kind of customer agree in each month of two years', async () => {
  bank.current().enrol({
    username: 'recien',
    situation: '',
    firstName: 'Ana',
    lastName: 'Paz',
    documentNumber: '43111222',
    accounts: [
      { currency: 'ARS', balance: 0 },
      { currency: 'USD', balance: 0 },
    ],
  });
  await bank.customer('inversora')('POST', 'investments/dolar-mep/automatic', { automatic: true });
  for (let month = 1; month <= 24; month += 1) {
    const day = addMonths(start, month);
    clock.set(momentOf(day, 15));
    for (const owner of OWNERS) {
      const to = {
        account: ledger.find({ owner, currency: 'ARS' }),
        kind: 'deposit',
        description: 'Haberes',
      } as const;
      ledger.move({ amount: 60_000_000, to });
    }
    await spend('recien', 50_000, [spendings.deposit]);
    await spend('cliente', 40_000);
    clock.set(momentOf(day, 40));
    await audit(OWNERS);
  }
});
