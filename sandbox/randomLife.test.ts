import assert from 'node:assert/strict';
import { mock, test } from 'node:test';

import { addDays } from './frame/calendar.ts';
import { auditFrom } from './testing/auditFrom.ts';
import { openBank } from './testing/openBank.ts';
import { type Spending, spender, spendings } from './testing/spendings.ts';

/** Another seed gives other orders: `SEED=2 npx node --test sandbox/randomLife.test.ts`. */
const SEED = Number(process.env.SEED ?? 1);
const ORDERS = Number(process.env.ORDERS ?? 150);

const OWNERS = ['cliente', 'amigo', 'inversora', 'debito', 'prestamo', 'refinancia', 'dolarbloqueado'];

/** Unexpected values, which replace the fields of an order. */
const ODD: unknown[] = [
  null,
  0,
  -1,
  0.001,
  1e300,
  '',
  'constructor',
  true,
  [],
  [null],
  {},
  { toString: 1 },
  '2026-02-31',
];

const bank = await openBank();
const { clock, codes, ledger } = bank.current();

let state = SEED;
function chance() {
  state = (state * 48_271) % 2_147_483_647;
  return state / 2_147_483_647;
}
const one = <Item>(list: readonly Item[]) => list[Math.floor(chance() * list.length)] as Item;

/** Orders with later effects, and those about loans and cards. */
const plans: Spending[] = [
  ({ pesos, amount }) => [
    'programmable/transfer',
    {
      amount,
      concept: 'RENT',
      contactEmail: 'amigo@correo.example',
      programmableType: one(['UNIQUE', 'ONEWEEK', 'MONTH']),
      ejecutionDate: addDays(clock.today(), Math.ceil(chance() * 9)),
      originCBU: pesos.cbu,
      destinationCBU: one(['paula.ferreyra', 'amigo.pesos.lumo', 'cliente.pesos.lumo']),
    },
  ],
  () => ['investments/dolar-mep/automatic', { automatic: chance() < 0.5 }],
  async ({ call, owner, pesos, amount }) => {
    const [bound] = await call('GET', `loan/bounds?accountNumber=${pesos.accountNumber}`);
    const loanData = { amount: 20_000 + amount, dueCount: bound?.allowDues, ...bound };
    const proofs = [codes.prove(owner, 'EMAIL'), codes.prove(owner, 'SMS')];
    return ['loan', { account: pesos, loanData }, { 'x-2fa': proofs.join(';') }];
  },
  async ({ call, pesos, amount }) => {
    const { activeLoans } = await call('GET', `loan?accountNumber=${pesos.accountNumber}`);
    const [debt] = activeLoans;
    const order = { account: pesos, operationNumber: debt?.loanId };
    return ['loan/pay', { ...order, amount: one([amount, debt?.amountToCancel ?? 0]) }];
  },
  ({ owner }) => {
    const proofs = [codes.prove(owner, 'EMAIL'), codes.prove(owner, 'SMS')];
    return ['refinancing', {}, { 'x-2fa': proofs.join(';') }];
  },
  async ({ call, owner, pesos, amount: value }) => {
    const { cuil } = bank.current().customer({ username: owner });
    const path = `credit-cards?cuil=${cuil}&core-account-number=${pesos.accountNumber}`;
    const [card] = await call('GET', path);
    return [
      `credit-cards/${card?.token}/payments`,
      { amount: { value, currency: 'ARS' }, debitAccount: pesos },
    ];
  },
];

/** Yields a copy of the order for each of its fields, with an unexpected value in that field. */
function* spoilt(body: object): Generator<object> {
  for (const [field, value] of Object.entries(body)) {
    yield { ...body, [field]: one(ODD) };
    if (typeof value === 'object') for (const inner of spoilt(value)) yield { ...body, [field]: inner };
  }
}

const countMovements = () => ledger.accounts.reduce((sum, { movements }) => sum + movements.length, 0);

test(`random orders (seed ${SEED}), valid and invalid ones, leave all balances, lists and receipts right`, async () => {
  const broken = mock.method(console, 'error', () => undefined);
  const audit = auditFrom(bank);
  bank.daysLater(1);
  for (let number = 0; number < ORDERS; number += 1) {
    const me = spender(bank, one(OWNERS), Math.ceil(chance() ** 3 * 20_000_000) / 100);
    const [path, body, headers] = await one([...Object.values(spendings), ...plans])(me);
    for (const sent of [...spoilt(body), body]) {
      const before = countMovements();
      const order = { ...sent, secondFactorToken: bank.emailed(me.owner) };
      const answer = await me.call('POST', path, order, headers);
      const what = `${me.owner}, ${path}, ${JSON.stringify(sent)}: ${answer}`;
      // The bank logs an error for every call and every planned job that breaks down.
      assert.deepEqual(
        broken.mock.calls.map((call) => call.arguments),
        [],
        what,
      );
      if (typeof answer === 'string') assert.equal(countMovements(), before, what);
    }
    if (chance() < 0.3) bank.daysLater(Math.ceil(chance() * 10));
  }
  bank.daysLater(1); // by then everything is settled
  broken.mock.restore();
  await audit(OWNERS);
});
