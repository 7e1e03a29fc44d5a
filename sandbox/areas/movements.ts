import type {
  Movement as AppMovement,
  MovementsTotals,
} from '../../src/services/SavingAccountService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, monthEnds, writtenDate } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import type { Account, Movement } from '../frame/Ledger.ts';
import { liveOn, SALARY } from '../frame/liveTwoYears.ts';
import { MovementKinds } from '../frame/MovementKinds.ts';
import { fromCents, written } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { Refusal } from '../frame/Refusal.ts';

/** The movements of the customer's accounts, as lists, sums and statements. */
export const movements = area({
  start: (bank) => {
    for (const account of bank.ledger.accounts)
      if (account.movements.some(({ description }) => description === SALARY)) liveOn(bank, account);
  },
  routes: {
    'GET api/v1/account/:token/movements': (call) =>
      pageOf(call, chosen(call).map(asResult), { name: 'pageNumber' }),
    'GET api/v1/account/:token/movementsByCategories': (call) =>
      pageOf(call, ofCategories(call).map(asResult), { name: 'pageNumber' }),
    'GET api/v1/account/:token/movementsTotalizer': (call) => totalsOf(chosen(call)),
    'GET api/v1/account/:token/movementsTotalizerByCategory': (call) => totalsOf(ofCategories(call)),

    'GET api/v1/account/:number/statements/availables': (call) =>
      closings(statementAccount(call, call.query.subAccount), call.bank.clock.today()).map((date) => ({
        date: writtenDate(date),
      })),
    'GET api/v1/account/:number/statements': async (call) => {
      const account = statementAccount(call, call.query.subOperation);
      const end = closings(account, call.bank.clock.today()).find(
        (date) => writtenDate(date) === call.query.date,
      );
      if (!end) throw new Refusal(404, 'STATEMENT_NOT_FOUND', 'No existe el resumen');
      return { data: await statementOf(account, call.customer, end) };
    },

    'GET api/v1/information/accountAverageBalances': ({ bank, customer }) => {
      const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
      return { averageBalances: closings(account, bank.clock.today()).map((end) => averageOf(account, end)) };
    },
  },
});

const DAY = /^\d{4}-\d{2}-\d{2}$/;
const dayOf = ({ at }: Movement) => at.slice(0, 10);

/** Returns the account's movements between the requested dates, the newest first. */
function chosen(call: Call): Movement[] {
  const account = call.bank.ledger.find({ owner: call.customer.username, token: call.param('token') });
  const { dateFrom = '', dateTo = '' } = call.query;
  if (!DAY.test(dateFrom) || !DAY.test(dateTo)) throw new Refusal(400, 'INVALID_DATE');
  return account.movements
    .filter((movement) => dayOf(movement) >= dateFrom && dayOf(movement) <= dateTo)
    .reverse();
}

/** Returns the movements of the requested categories: `categories[0]=Compras&categories[1]=…`. */
function ofCategories(call: Call): Movement[] {
  const names = Object.entries(call.query).flatMap(([key, name]) =>
    /^categories\[\d+\]$/.test(key) ? name : [],
  );
  return chosen(call).filter(({ kind }) => names.includes(MovementKinds[kind].category));
}

const asResult = (movement: Movement): AppMovement => {
  const { code, category, drawing } = MovementKinds[movement.kind];
  return {
    date: dayOf(movement),
    operationDate: dayOf(movement),
    transactionNum: movement.transactionNum,
    movementCode: code,
    description: movement.description,
    reference: movement.reference,
    amount: fromCents(movement.amount),
    balance: fromCents(movement.balance),
    didi: drawing,
    categoryTitle: category,
  };
};

const sumOf = (found: Movement[]) => found.reduce((sum, { amount }) => sum + amount, 0);
const totalsOf = (found: Movement[]): MovementsTotals => ({
  income: fromCents(sumOf(found.filter(({ amount }) => amount > 0))),
  expenses: fromCents(sumOf(found.filter(({ amount }) => amount < 0))),
});

const statementAccount = (call: Call, subAccount = '') =>
  call.bank.ledger.find({ owner: call.customer.username, number: call.param('number'), subAccount });

/** Returns the days of the account's monthly statements. */
const closings = ({ movements: [first] }: Account, today: string) =>
  first ? monthEnds(dayOf(first), today) : [];

/** Returns the account's balance at the end of a day. */
const balanceAt = ({ movements: all }: Account, day: string) =>
  all.findLast((movement) => dayOf(movement) <= day)?.balance ?? 0;

function averageOf(account: Account, end: string) {
  const [year, month, days] = end.split('-').map(Number) as [number, number, number];
  let sum = 0;
  for (let day = 1; day <= days; day += 1)
    sum += balanceAt(account, `${end.slice(0, 8)}${String(day).padStart(2, '0')}`);
  return { year, month, average: Math.round(sum / days) / 100 };
}

function statementOf(
  account: Account,
  { firstName, lastName, cuil }: Customer,
  end: string,
): Promise<string> {
  const { currency, branch, number, subAccount, cbu } = account;
  const month = end.slice(0, 7);
  const rows = account.movements.filter(({ at }) => at.startsWith(month));
  return documentOf({
    title: `Resumen de caja de ahorro al ${writtenDate(end)}`,
    rows: [
      ['Titular', `${firstName} ${lastName} · CUIL ${cuil}`],
      ['Cuenta', `${branch}-${number}/${subAccount} · CBU ${cbu}`],
      ['Saldo anterior', written(balanceAt(account, addDays(`${month}-01`, -1)), currency)],
      ['Saldo al cierre', written(balanceAt(account, end), currency)],
    ],
    table: [
      ['Fecha', 'Movimiento', 'Importe', 'Saldo'],
      ...rows.map((movement): [string, string, string, string] => [
        writtenDate(dayOf(movement)),
        [movement.description, movement.reference].filter(Boolean).join(' · '),
        written(movement.amount, currency),
        written(movement.balance, currency),
      ]),
    ],
  });
}
