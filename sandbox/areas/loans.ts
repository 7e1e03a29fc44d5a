import type {
  Loan,
  LoanBound,
  LoanDestination,
  LoanList,
  LoanSimulation,
  LoanStatus,
  RefinancingOffer,
} from '../../src/services/LoanService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, momentOf } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { type Account, hasFunds, type Move } from '../frame/Ledger.ts';
import { amountOf, toCents, written } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';
import {
  type Debt,
  debtOf,
  isPaid,
  openDues,
  openPart,
  payBack,
  refinancingTerms,
  restOf,
  settle,
  shownDebt,
} from '../loans/Debt.ts';
import { firstDebts } from '../loans/firstDebts.ts';
import { simulationOf, stampTaxOf, TNA, yearly } from '../loans/terms.ts';

/** The largest loan for each customer, in pesos. Nobody else is offered one. */
const OFFERS = table<number>({
  cliente: 2_500_000,
  prestamo: 800_000,
  saldado: 1_000_000,
  sinvalidar: 300_000,
});

/** Customers behind with their payments, who are offered a refinancing. */
const BEHIND = new Set(['refinancia']);

const DESTINATIONS: [description: string, icon: string][] = [
  ['Arreglos en casa', 'house'],
  ['Vehículo', 'car'],
  ['Viaje', 'airplane'],
  ['Estudio', 'graduation-cap'],
  ['Salud', 'heartbeat'],
  ['Otro motivo', 'dots-three-circle'],
];
const LENGTHS = [6, 12, 18, 24];
const SMALLEST = 20_000;
/** A new loan's number is this plus the number of its transaction: larger than those of the initial loans. */
const FIRST_LOAN = 700_000;

/** Personal loans and their refinancing. Each customer's list begins with the newest. */
export const loans = area<PerCustomer<Debt[]>>({
  start: perCustomer((customer, bank) => {
    const debts = firstDebts(customer.username, bank.clock.today()).reverse();
    for (const debt of debts) planDues(bank, customer, debt);
    return debts;
  }),
  guide: () => ({
    title: 'Préstamos',
    text: 'Adelantá el reloj del banco hasta un vencimiento y la cuota se debita de la cuenta. La que no encuentra saldo queda impaga, y se debita cuando hay.',
  }),

  routes: {
    'GET api/v1/loan': (call, of): LoanList => {
      checkAccount(call);
      const all = of(call.customer);
      const shown = (debts: Debt[]) => debts.map((debt) => shownDebt(debt, call.bank.clock.today()));
      return {
        activeLoans: shown(all.filter((debt) => !isPaid(debt))),
        canceledLoans: shown(all.filter(isPaid)),
      };
    },
    'GET api/v1/loan/user-metadata': (call, of): LoanStatus => {
      checkAccount(call);
      const active = of(call.customer).find((debt) => !isPaid(debt));
      const [next] = active ? openDues(active) : [];
      return {
        loanDataType: findOffered(call, of) ? 'REFINANCING' : active ? 'ASSIGNED' : 'UNASSIGNED',
        loanId: active?.loanId ?? 0,
        nextDueAmount: next ? openPart(next) : 0,
        nextDueDate: next?.dueDate ?? '',
        maxLimitLoan: offered(call),
      };
    },
    'GET api/v1/loan/bounds': (call) => {
      checkAccount(call);
      return boundsOf(call);
    },
    'GET api/v1/loan/destinations': (call): LoanDestination[] =>
      DESTINATIONS.map(([description, icon], index) => ({
        code: index + 1,
        description,
        imageLink: call.picture('icon', icon),
      })),
    'GET api/v1/loan/simulate': (call): LoanSimulation => {
      checkAccount(call);
      const { amount, dueCount, operationType } = call.query;
      const terms = {
        amount: Number(amount),
        dueCount: Number(dueCount),
        operationType: Number(operationType),
      };
      checkTerms(call, terms);
      return simulationOf(terms.amount, terms.dueCount, call.bank.clock.today());
    },
    'GET api/v1/loan/:loanId': (call, of): Loan => {
      const debt = of(call.customer).find(({ loanId }) => String(loanId) === call.param('loanId'));
      if (!debt) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      return shownDebt(debt, call.bank.clock.today());
    },

    'POST api/v1/loan': (call, of) => {
      const { account, loanData } = call.body<{ account: { accountNumber: string }; loanData: Terms }>();
      const terms = loanData ?? { amount: 0, dueCount: 0, operationType: 0 };
      checkTerms(call, terms);
      const pesos = ownAccount(call, account?.accountNumber);
      spendBothProofs(call);
      const { transactionNum } = call.bank.ledger.move(...lend(pesos, terms.amount));
      const loanId = FIRST_LOAN + Number(transactionNum);
      const today = call.bank.clock.today();
      take(call, of(call.customer), debtOf(loanId, terms.amount, terms.dueCount, today));
    },
    'POST api/v1/loan/pay': (call, of) => {
      const {
        account,
        amount = 0,
        operationNumber,
      } = call.body<{
        account: { accountNumber: string };
        amount: number;
        operationNumber: number;
      }>();
      const debt = of(call.customer).find(({ loanId }) => loanId === operationNumber);
      if (!debt || isPaid(debt)) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      const today = call.bank.clock.today();
      if (!(amount > 0) || amount > restOf(debt, today)) throw new Refusal(422, 'INVALID_AMOUNT');
      const pesos = ownAccount(call, account?.accountNumber);
      if (pesos.balance < toCents(amount)) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
      call.confirm();
      call.bank.ledger.move(repay(pesos, amount));
      payBack(debt, amount, today);
    },

    'GET api/v1/refinancing/offer': (call, of): RefinancingOffer => {
      const today = call.bank.clock.today();
      const old = offeredDebt(call, of);
      const { amount, duesNumber, start } = refinancingTerms(old, today);
      return {
        ...simulationOf(amount, duesNumber, start),
        status: 'AVAILABLE',
        tea: yearly(TNA / 1200),
        amountToCancel: restOf(old, today),
        term: duesNumber,
        creationDate: today,
        operationNumber: old.loanId,
        duesNumber,
      };
    },
    'POST api/v1/refinancing': (call, of) => {
      const { bank, customer } = call;
      const today = bank.clock.today();
      const old = offeredDebt(call, of);
      const { amount, duesNumber, start } = refinancingTerms(old, today);
      const rest = restOf(old, today);
      const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
      spendBothProofs(call);
      bank.ledger.move(...lend(account, amount), repay(account, rest));
      payBack(old, rest, today);
      const debt = debtOf(old.loanId + 1, amount, duesNumber, start);
      take(call, of(customer), { ...debt, module: 'REFINANCING' });
    },

    'GET api/v1/template/loan/tyc/TYC_TERMS': async () => ({ template: await terms() }),
  },
});

type Terms = { amount: number; dueCount: number; operationType: number };

const offered = ({ customer }: Call) => OFFERS[customer.username] ?? 0;

const ownAccount = ({ bank, customer }: Call, number = '') =>
  bank.ledger.find({ owner: customer.username, number, currency: 'ARS' });
const checkAccount = (call: Call) => ownAccount(call, call.query.accountNumber);

/** Returns the largest amount for each number of installments. The app offers the last entry first. */
const boundsOf = (call: Call): LoanBound[] =>
  LENGTHS.map((allowDues, index) => ({
    allowDues,
    minAmount: SMALLEST,
    maxAmount: Math.round((offered(call) * (index + 1)) / LENGTHS.length),
    operationType: 100 + index,
  })).filter(({ maxAmount }) => maxAmount >= SMALLEST);

function checkTerms(call: Call, { amount, dueCount, operationType }: Terms) {
  const bound = boundsOf(call).find((each) => each.allowDues === dueCount);
  if (!bound || bound.operationType !== operationType) throw new Refusal(422, 'INVALID_TERM');
  if (!(amountOf(amount) >= bound.minAmount && amount <= bound.maxAmount))
    throw new Refusal(422, 'INVALID_AMOUNT');
}

/** Returns the loan for which the customer is offered a refinancing. A refinancing itself isn't refinanced again. */
const findOffered = ({ customer }: Call, of: PerCustomer<Debt[]>) =>
  BEHIND.has(customer.username)
    ? of(customer).find((debt) => !isPaid(debt) && debt.module !== 'REFINANCING')
    : undefined;

function offeredDebt(call: Call, of: PerCustomer<Debt[]>): Debt {
  const debt = findOffered(call, of);
  if (!debt) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
  return debt;
}

const lend = (account: Account, amount: number): [Move, Move] => [
  { amount: toCents(amount), to: { account, kind: 'credit', description: 'Préstamo personal' } },
  {
    amount: toCents(stampTaxOf(amount)),
    from: { account, kind: 'debit', description: 'Impuesto de sellos' },
  },
];
const repay = (account: Account, amount: number): Move => ({
  amount: toCents(amount),
  from: { account, kind: 'payment', description: 'Pago de préstamo' },
});

function take({ bank, customer }: Call, debts: Debt[], debt: Debt) {
  debts.unshift(debt);
  planDues(bank, customer, debt);
}

/** Plans the automatic debit of installments, the oldest first: on the due day or, without funds, on a later one. */
function planDues(bank: Bank, customer: Customer, debt: Debt, day = bank.clock.today()) {
  const [next] = openDues(debt);
  if (!next) return;
  if (next.dueDate > day) return planDues(bank, customer, debt, next.dueDate);
  bank.clock.at(momentOf(day, 8), () => {
    const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
    for (const due of openDues(debt)) {
      const amount = toCents(openPart(due));
      if (due.dueDate > day || !hasFunds(account, amount)) break;
      const description = `Cuota ${due.dueNumber} de préstamo`;
      bank.ledger.move({ amount, from: { account, kind: 'payment', description } });
      settle(due);
    }
    planDues(bank, customer, debt, addDays(day, 1));
  });
}

/** Uses up the two tokens that a new loan requires: one for a code by e-mail, one for a code by SMS. */
function spendBothProofs(call: Call) {
  const { codes } = call.bank;
  const { username } = call.customer;
  const [email, sms] = (call.header('x-2fa') ?? '').split(';');
  codes.spend(username, 'EMAIL', email);
  codes.spend(username, 'SMS', sms);
}

function terms() {
  const { cft, dues, stampTaxAmount } = simulationOf(100_000, 12, '2025-01-01');
  return documentOf({
    title: 'Préstamo personal: términos y condiciones',
    paragraphs: [
      'Lumo Compañía Financiera S.A. acredita el préstamo en tu caja de ahorro en pesos, y debita de ahí el impuesto de sellos.',
      `La tasa nominal anual es del ${TNA} %, fija y en pesos.`,
      'Las cuotas se debitan de tu cuenta el día de su vencimiento. Podés adelantarlas o cancelar el total cuando quieras, sin cargo.',
      `Ejemplo: por ${written(10_000_000)} en 12 cuotas, cada una es de ${written(toCents(dues[0]?.amount ?? 0))} y el impuesto de ${written(toCents(stampTaxAmount))}. El costo financiero total efectivo anual es entonces del ${String(cft).replace('.', ',')} %.`,
    ],
  });
}
