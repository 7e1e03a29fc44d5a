import type {
  BanTotalFixedTermActionType,
  FixedTermCreateRequest,
  FixedTermRow,
  FixedTermSimulationRow,
} from '../../src/services/FixedTermService.types.ts';
import type { Deposit } from '../fixedTerms/Deposit.ts';
import { offer } from '../fixedTerms/offer.ts';
import { pastDeposits } from '../fixedTerms/pastDeposits.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import { addDays, momentOf } from '../frame/calendar.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

/** The amount that is invested again at the end of a deposit, by the customer's instruction. */
const STAYING: Record<BanTotalFixedTermActionType, (deposit: Deposit) => number> = {
  CREDIT_ALL: () => 0,
  RENEW_ONLY_CAPITAL: ({ capital }) => capital,
  AUTOMATICALLY_RENEW: ({ capital, interest }) => capital + interest,
};

/** Fixed-term deposits. At their end, they are paid out with interest or renewed. */
export const fixedTerms = area<PerCustomer<Deposit[]>>({
  start: perCustomer((customer, bank) => {
    const deposits = pastDeposits(customer, bank);
    for (const deposit of deposits) if (!deposit.isOver) planEnd(bank, deposits, deposit);
    return deposits;
  }),
  guide: () => ({
    title: 'Plazos fijos',
    text: 'Duran de 30 a 365 días. Adelantá el reloj del banco hasta el vencimiento y el dinero vuelve a la cuenta con sus intereses.',
  }),

  routes: {
    'GET api/v1/fixed-term/simulate': (call) => simulated(call)[0],
    'GET api/v1/fixed-term/multiple-simulation': simulated,

    'POST api/v1/fixed-term': (call, depositsOf) => {
      const { bank, customer } = call;
      const order = call.body<FixedTermCreateRequest>();
      const account = bank.ledger.find({ owner: customer.username, cbu: String(order.account?.cbu) });
      const [capital, term] = [toCents(order.capital), Number(order.term)];
      const { rate, interest } = offer(capital, account.currency, term);
      if (order.rate !== rate) throw new Refusal(422, 'UNEXPECTED_RATE_VARIATION');
      const { instruction } = order;
      if (!instruction || !Object.hasOwn(STAYING, instruction)) throw new Refusal(422, 'INVALID_INSTRUCTION');
      if (account.balance < capital) throw new Refusal(422, 'INSUFICIENT_BALANCE');
      call.confirm();

      const { transactionNum: operation } = bank.ledger.move({
        amount: capital,
        from: { account, kind: 'investment', description: 'Plazo fijo', reference: `${term} días` },
      });
      const created = bank.clock.today();
      keep(bank, depositsOf(customer), {
        operation,
        account,
        capital,
        interest,
        rate,
        term,
        instruction,
        created,
        end: addDays(created, term),
        isOver: false,
      });
      return { operation };
    },

    'GET api/v1/fixed-term/history': ({ bank, customer, query }, depositsOf) => {
      const { dateFrom = '', dateTo } = query;
      const until = dateTo || bank.clock.today();
      return depositsOf(customer)
        .filter(({ created, end }) => end >= dateFrom && created <= until)
        .map(listed);
    },

    'GET api/v1/fixed-term/details': ({ customer, query }, depositsOf) => {
      const deposit = depositsOf(customer).find(({ operation }) => operation === query.operationNumber);
      if (!deposit) throw new Refusal(404, 'FIXED_TERM_NOT_FOUND', 'No existe el plazo fijo');
      return { operationDate: deposit.created };
    },
  },
});

function simulated({ bank, query }: Call): FixedTermSimulationRow[] {
  const { capital = '', currency = '', term = '' } = query;
  const cents = toCents(Number(capital));
  const creationDate = bank.clock.today();
  return term.split(',').map((text) => {
    const days = Number(text);
    const { rate, interest } = offer(cents, currency, days);
    return {
      term: days,
      rate,
      currency,
      creationDate,
      capital: fromCents(cents),
      interests: fromCents(interest),
      instruction: 'CREDIT_ALL',
      expirationDate: addDays(creationDate, days),
    };
  });
}

const listed = ({ account, ...deposit }: Deposit): FixedTermRow => ({
  operation: deposit.operation,
  accountId: account.token,
  branch: account.branch,
  account: account.number,
  subOperation: account.subAccount,
  currency: account.currency,
  instruction: deposit.instruction,
  modality: 'TRADITIONAL',
  amount: fromCents(deposit.capital),
  interests: fromCents(deposit.interest),
  rate: deposit.rate,
  creationDate: deposit.created,
  endDate: deposit.end,
  term: deposit.term,
  operationDate: deposit.created,
  statusType: deposit.isOver ? 'INACTIVE' : 'ACTIVE',
});

function keep(bank: Bank, deposits: Deposit[], deposit: Deposit) {
  deposits.push(deposit);
  planEnd(bank, deposits, deposit);
}

function planEnd(bank: Bank, deposits: Deposit[], deposit: Deposit) {
  bank.clock.at(momentOf(deposit.end), () => end(bank, deposits, deposit));
}

function end(bank: Bank, deposits: Deposit[], deposit: Deposit) {
  const { account, capital, interest, instruction, term } = deposit;
  const staying = STAYING[instruction](deposit);
  const returned = capital + interest - staying;
  if (returned > 0)
    bank.ledger.move({
      amount: returned,
      to: {
        account,
        kind: 'investment',
        description: 'Vencimiento de plazo fijo',
        reference: `${term} días`,
      },
    });
  deposit.isOver = true;
  if (staying === 0) return;
  keep(bank, deposits, {
    ...deposit,
    ...offer(staying, account.currency, term),
    operation: `${deposit.operation.split('-')[0]}-${deposits.length}`,
    capital: staying,
    created: deposit.end,
    end: addDays(deposit.end, term),
    isOver: false,
  });
}
