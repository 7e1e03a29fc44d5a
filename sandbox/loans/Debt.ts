import type { Loan, LoanDue } from '../../src/services/LoanService.types.ts';
import { addDays, addMonths } from '../frame/calendar.ts';
import { duesOf, lentFor, roundCents, simulationOf, TNA } from './terms.ts';

type Due = Omit<LoanDue, 'status'> & { paid: number };

/** A loan as the bank keeps it. The app is told what follows from it: `shownDebt`. */
export type Debt = Pick<Loan, 'loanId' | 'module' | 'duesNumber'> & {
  /** The day from which its months are counted. */
  start: string;
  borrowed: number;
  dues: Due[];
};

export const debtOf = (loanId: number, borrowed: number, duesNumber: number, start: string): Debt => ({
  loanId,
  module: 'MOBILE_LOANS',
  borrowed,
  duesNumber,
  start,
  dues: duesOf(borrowed, duesNumber, start).map((due) => ({ ...due, paid: 0 })),
});

/** What is missing of a due. */
export const openPart = ({ amount, paid }: Due) => roundCents(amount - paid);
export const openDues = ({ dues }: Debt) => dues.filter((due) => openPart(due) > 0);
export const isPaid = (debt: Debt) => openDues(debt).length === 0;

export function settle(due: Due, amount = openPart(due)) {
  due.paid = roundCents(due.paid + amount);
}

/** What is missing of a due, without the interest of the time to come. Before its months begin, a loan costs nothing. */
const worthOf = (due: Due, { start }: Debt, today: string) =>
  openPart(due) / (1 + TNA / 1200) ** monthsUntil(due.dueDate, today < start ? start : today);

/** What pays the loan off today. */
export const restOf = (debt: Debt, today: string) =>
  roundCents(openDues(debt).reduce((sum, due) => sum + worthOf(due, debt, today), 0));

/** The last month counts by its days. It is no time until a day that has passed. */
function monthsUntil(day: string, today: string) {
  let months = 0;
  while (addMonths(today, months + 1) <= day) months += 1;
  const start = Date.parse(addMonths(today, months));
  const length = Date.parse(addMonths(today, months + 1)) - start;
  return months + Math.max(0, Date.parse(day) - start) / length;
}

/** The oldest due first. Who pays all of the rest is done; it may be yesterday's, when midnight came between. */
export function payBack(debt: Debt, amount: number, today: string) {
  const paidOff = [today, addDays(today, -1)].find((day) => amount === restOf(debt, day));
  if (paidOff) forgiveInterest(debt, paidOff);
  let left = amount;
  for (const due of openDues(debt)) {
    const part = Math.min(left, openPart(due));
    settle(due, part);
    left = roundCents(left - part);
  }
}

/** Lowers the open dues to what pays them off: else more would be told as paid than the account gave. */
function forgiveInterest(debt: Debt, today: string) {
  let sum = 0;
  for (const due of openDues(debt)) {
    const before = roundCents(sum);
    sum += worthOf(due, debt, today);
    due.amount = roundCents(due.paid + roundCents(sum) - before);
  }
}

/** A due that was paid in part is told with what is missing: so much will be taken from the account. */
export const shownDebt = (debt: Debt, today: string): Loan => ({
  loanId: debt.loanId,
  module: debt.module,
  totalAmount: roundCents(debt.dues.reduce((sum, { amount }) => sum + amount, 0)),
  payedAmount: roundCents(debt.dues.reduce((sum, { paid }) => sum + paid, 0)),
  tna: TNA,
  cft: simulationOf(debt.borrowed, debt.duesNumber, debt.start).cft,
  amountToCancel: restOf(debt, today),
  duesNumber: debt.duesNumber,
  dues: debt.dues.map(({ paid, ...due }) =>
    paid < due.amount
      ? {
          ...due,
          amount: roundCents(due.amount - paid),
          status: due.dueDate < today ? 'OVERDUE' : 'PENDING',
        }
      : { ...due, status: 'PAID' },
  ),
});

/** The day on which the dues of a refinancing end a month. */
const REFINANCED_DAY = '06';

/** Better terms for what somebody can't pay: the rest of it with the new loan's tax, over more months. */
export function refinancingTerms(debt: Debt, today: string) {
  const day = today.slice(0, 8) + REFINANCED_DAY;
  return {
    amount: lentFor(restOf(debt, today)),
    duesNumber: 18,
    start: day < today ? addMonths(day, 1) : day,
  };
}
