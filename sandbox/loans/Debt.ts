import type { Loan, LoanDue } from '../../src/services/LoanService.types.ts';
import { addDays, addMonths } from '../frame/calendar.ts';
import { duesOf, lentFor, roundCents, simulationOf, TNA } from './terms.ts';

type Due = Omit<LoanDue, 'status'> & { paid: number };

/** A loan in the bank's own records. `shownDebt` converts it for the app. */
export type Debt = Pick<Loan, 'loanId' | 'module' | 'duesNumber'> & {
  /** The day from which the months of the loan are counted. */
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

/** Returns the unpaid part of an installment. */
export const openPart = ({ amount, paid }: Due) => roundCents(amount - paid);
export const openDues = ({ dues }: Debt) => dues.filter((due) => openPart(due) > 0);
export const isPaid = (debt: Debt) => openDues(debt).length === 0;

export function settle(due: Due, amount = openPart(due)) {
  due.paid = roundCents(due.paid + amount);
}

/** Returns the unpaid part of an installment, minus its future interest. Interest begins at `start`. */
const worthOf = (due: Due, { start }: Debt, today: string) =>
  openPart(due) / (1 + TNA / 1200) ** monthsUntil(due.dueDate, today < start ? start : today);

/** Returns the amount that pays the loan off today. */
export const restOf = (debt: Debt, today: string) =>
  roundCents(openDues(debt).reduce((sum, due) => sum + worthOf(due, debt, today), 0));

/** Returns the months until a day, the last one as a fraction; 0 for a past day. */
function monthsUntil(day: string, today: string) {
  let months = 0;
  while (addMonths(today, months + 1) <= day) months += 1;
  const start = Date.parse(addMonths(today, months));
  const length = Date.parse(addMonths(today, months + 1)) - start;
  return months + Math.max(0, Date.parse(day) - start) / length;
}

/** Pays installments, the oldest first. `restOf` pays the loan off, even yesterday's if the app still shows that. */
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

/** Takes the future interest off the unpaid installments, so that their sum is the amount that pays the loan off. */
function forgiveInterest(debt: Debt, today: string) {
  let sum = 0;
  for (const due of openDues(debt)) {
    const before = roundCents(sum);
    sum += worthOf(due, debt, today);
    due.amount = roundCents(due.paid + roundCents(sum) - before);
  }
}

/** Converts a loan for the app. A partly paid installment shows its unpaid part, which the bank will debit. */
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
          status: due.dueDate < today ? 'OVERDUE' : paid > 0 ? 'PARTIAL' : 'PENDING',
        }
      : { ...due, status: 'PAID' },
  ),
});

/** The day of the month on which the installments of a refinancing are due. */
const REFINANCED_DAY = '06';

/** Returns the terms of a refinancing: a new loan for the rest of the old one and the tax, over more months. */
export function refinancingTerms(debt: Debt, today: string) {
  const day = today.slice(0, 8) + REFINANCED_DAY;
  return {
    amount: lentFor(restOf(debt, today)),
    duesNumber: 18,
    start: day < today ? addMonths(day, 1) : day,
  };
}
