import type {
  Loan,
  LoanBound,
  LoanDestination,
  LoanDue,
  LoanList,
  LoanSimulation,
  LoanStatus,
  RefinancingOffer,
} from '../../src/services/LoanService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { addMonths, momentOf } from '../frame/calendar.ts';
import { documentOf } from '../frame/documentOf.ts';
import { toCents, written } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

/** What each customer may ask for, in pesos. Nobody else is offered a loan. */
const OFFERS: Record<string, number> = { cliente: 2_500_000, prestamo: 800_000 };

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
/** Yearly rates in percent; the second one counts the taxes in. */
const TNA = 78;
const CFT = 143.62;
const STAMP_TAX = 0.012;

type Debt = Omit<Loan, 'payedAmount' | 'amountToCancel' | 'dues'> & { dues: (LoanDue & { paid: number })[] };
type Debtor = { loans: Debt[]; refinancing?: RefinancingOffer };

/** Personal loans, and new terms for a debt. */
export const loans = area<PerCustomer<Debtor>>({
  start: perCustomer(({ username }, { clock }) => {
    const today = clock.today();
    if (username === 'prestamo') {
      const running = debtOf(700_101, 600_000, 12, addMonths(today, -4));
      const finished = debtOf(650_032, 90_000, 6, addMonths(today, -9));
      return { loans: [paidUntil(running, today), paidUntil(finished, today)] };
    }
    if (username === 'refinancia') return { loans: [], refinancing: offerOf(480_000, 18, today) };
    return { loans: [] };
  }),
  routes: {
    'GET api/v1/loan': (call, of): LoanList => {
      checkAccount(call);
      const all = of(call.customer).loans;
      return {
        activeLoans: all.filter((loan) => !isPaid(loan)).map(shown),
        canceledLoans: all.filter(isPaid).map(shown),
      };
    },
    'GET api/v1/loan/user-metadata': (call, of): LoanStatus => {
      checkAccount(call);
      const { loans: all, refinancing } = of(call.customer);
      const active = all.find((loan) => !isPaid(loan));
      const next = active?.dues.find(({ status }) => status !== 'PAID');
      return {
        loanDataType: refinancing ? 'REFINANCING' : active ? 'ASSIGNED' : 'UNASSIGNED',
        loanId: active?.loanId ?? 0,
        nextDueAmount: next ? round(next.amount - next.paid) : 0,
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
      const loan = of(call.customer).loans.find(({ loanId }) => String(loanId) === call.param('loanId'));
      if (!loan) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      return shown(loan);
    },

    'POST api/v1/loan': (call, of) => {
      const { account, loanData } = call.body<{ account: { accountNumber: string }; loanData: Terms }>();
      const debtor = of(call.customer);
      const terms = loanData ?? { amount: 0, dueCount: 0, operationType: 0 };
      checkTerms(call, terms);
      const pesos = ownAccount(call, account?.accountNumber);
      spendBothProofs(call);
      const { transactionNum } = call.bank.ledger.move({
        amount: toCents(terms.amount),
        to: { account: pesos, kind: 'credit', description: 'Préstamo personal' },
      });
      take(
        call,
        debtor,
        debtOf(Number(transactionNum), terms.amount, terms.dueCount, call.bank.clock.today()),
      );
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
      const loan = of(call.customer).loans.find(({ loanId }) => loanId === operationNumber);
      if (!loan || isPaid(loan)) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      if (!(amount > 0) || amount > restOf(loan)) throw new Refusal(422, 'INVALID_AMOUNT');
      const pesos = ownAccount(call, account?.accountNumber);
      if (pesos.balance < toCents(amount)) throw new Refusal(422, 'INSUFFICIENT_FUNDS');
      call.confirm();
      call.bank.ledger.move({
        amount: toCents(amount),
        from: { account: pesos, kind: 'payment', description: 'Pago de préstamo' },
      });
      // Who pays the loan off doesn't owe the interest of later months.
      if (amount === restOf(loan)) for (const due of loan.dues) settle(due, due.amount);
      else pay(loan, amount);
    },

    'GET api/v1/refinancing/offer': ({ customer }, of) => {
      const { refinancing } = of(customer);
      if (!refinancing) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      return refinancing;
    },
    'POST api/v1/refinancing': (call, of) => {
      const debtor = of(call.customer);
      const { refinancing } = debtor;
      if (!refinancing) throw new Refusal(404, 'PRODUCT_NOT_FOUND');
      spendBothProofs(call);
      const { operationNumber, amount, duesNumber } = refinancing;
      delete debtor.refinancing;
      const debt = debtOf(operationNumber, amount, duesNumber, call.bank.clock.today());
      take(call, debtor, { ...debt, module: 'REFINANCING' });
    },

    'GET api/v1/template/loan/tyc/TYC_TERMS': async () => ({ template: await terms() }),
  },
});

type Terms = { amount: number; dueCount: number; operationType: number };

const round = (amount: number) => Math.round(amount * 100) / 100;
const offered = ({ customer }: Call) => OFFERS[customer.username] ?? 0;

const ownAccount = ({ bank, customer }: Call, number = '') =>
  bank.ledger.find({ owner: customer.username, number, currency: 'ARS' });
const checkAccount = (call: Call) => ownAccount(call, call.query.accountNumber);

/** The longer, the more: the last one is what the app offers first. */
const boundsOf = (call: Call): LoanBound[] =>
  LENGTHS.map((allowDues, index) => ({
    allowDues,
    minAmount: SMALLEST,
    maxAmount: Math.round((offered(call) * (index + 1)) / LENGTHS.length),
    operationType: 100 + index,
  }));

function checkTerms(call: Call, { amount, dueCount, operationType }: Terms) {
  const bound = boundsOf(call).find((each) => each.allowDues === dueCount);
  if (!bound || bound.operationType !== operationType) throw new Refusal(422, 'INVALID_TERM');
  if (!(amount >= bound.minAmount && amount <= bound.maxAmount)) throw new Refusal(422, 'INVALID_AMOUNT');
}

function duesOf(amount: number, count: number, start: string): LoanDue[] {
  const rate = TNA / 100 / 12;
  const due = round((amount * rate) / (1 - (1 + rate) ** -count));
  return Array.from({ length: count }, (_, index) => ({
    dueNumber: index + 1,
    dueDate: addMonths(start, index + 1),
    amount: due,
  }));
}

function simulationOf(amount: number, count: number, today: string): LoanSimulation {
  const dues = duesOf(amount, count, today);
  return {
    amount,
    dues,
    totalAmountToPay: round((dues[0]?.amount ?? 0) * count),
    tna: TNA,
    cft: CFT,
    stampTaxAmount: round(amount * STAMP_TAX),
    firstPaymentDate: dues[0]?.dueDate ?? '',
  };
}

const offerOf = (amount: number, duesNumber: number, today: string): RefinancingOffer => ({
  ...simulationOf(amount, duesNumber, today),
  status: 'AVAILABLE',
  tea: 113.05,
  amountToCancel: amount,
  term: duesNumber,
  creationDate: today,
  operationNumber: 710_045,
  duesNumber,
});

const debtOf = (loanId: number, amount: number, duesNumber: number, start: string): Debt => ({
  loanId,
  module: 'MOBILE_LOANS',
  totalAmount: simulationOf(amount, duesNumber, start).totalAmountToPay,
  tna: TNA,
  cft: CFT,
  duesNumber,
  dues: duesOf(amount, duesNumber, start).map((due) => ({ ...due, status: 'PENDING', paid: 0 })),
});

function settle(due: Debt['dues'][number], amount: number) {
  due.paid = round(due.paid + amount);
  due.status = due.paid >= due.amount ? 'PAID' : 'PARTIAL';
}

/** The oldest due first. */
function pay(loan: Debt, amount: number) {
  let left = amount;
  for (const due of loan.dues) {
    const part = Math.min(left, round(due.amount - due.paid));
    if (part > 0) settle(due, part);
    left = round(left - part);
  }
}

function paidUntil(loan: Debt, today: string) {
  for (const due of loan.dues) if (due.dueDate <= today) settle(due, due.amount);
  return loan;
}

const isPaid = ({ dues }: Debt) => dues.every(({ status }) => status === 'PAID');

/** What pays the loan off today: the interest of months to come isn't owed. */
const restOf = ({ dues }: Debt) =>
  round(
    dues
      .filter(({ status }) => status !== 'PAID')
      .reduce((sum, due, month) => sum + (due.amount - due.paid) / (1 + TNA / 1200) ** month, 0),
  );

const shown = (loan: Debt): Loan => ({
  ...loan,
  dues: loan.dues.map(({ paid, ...due }) => due),
  payedAmount: round(loan.dues.reduce((sum, { paid }) => sum + paid, 0)),
  amountToCancel: restOf(loan),
});

/** The dues are taken from the account by themselves; one that finds no money stays open. */
function take({ bank, customer }: Call, debtor: Debtor, loan: Debt) {
  debtor.loans.unshift(loan);
  for (const due of loan.dues)
    bank.clock.at(momentOf(due.dueDate, 8), () => {
      const amount = round(due.amount - due.paid);
      const account = bank.ledger.find({ owner: customer.username, currency: 'ARS' });
      if (amount <= 0 || account.balance < toCents(amount)) return;
      const description = `Cuota ${due.dueNumber} de préstamo`;
      bank.ledger.move({ amount: toCents(amount), from: { account, kind: 'payment', description } });
      settle(due, amount);
    });
}

/** Taking a debt asks for the e-mail and the phone, each proved by a code. */
function spendBothProofs(call: Call) {
  const { codes } = call.bank;
  const { username } = call.customer;
  const [email, sms] = (call.header('x-2fa') ?? '').split(';');
  codes.spend(username, 'EMAIL', email);
  codes.spend(username, 'SMS', sms);
}

const terms = () =>
  documentOf({
    title: 'Préstamo personal: términos y condiciones',
    paragraphs: [
      'Lumo Compañía Financiera S.A. acredita el préstamo en tu caja de ahorro en pesos.',
      `La tasa nominal anual es del ${TNA} %, fija y en pesos. El costo financiero total efectivo anual es del ${String(CFT).replace('.', ',')} %.`,
      'Las cuotas se debitan de tu cuenta el día de su vencimiento. Podés adelantarlas o cancelar el total cuando quieras, sin cargo.',
      `Ejemplo: por ${written(10_000_000)} en 12 cuotas, cada una es de ${written(toCents(duesOf(100_000, 12, '2025-01-01')[0]?.amount ?? 0))}.`,
    ],
  });
