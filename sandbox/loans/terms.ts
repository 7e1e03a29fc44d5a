import type { LoanDue, LoanSimulation } from '../../src/services/LoanService.types.ts';
import { addMonths } from '../frame/calendar.ts';

/** The nominal yearly interest rate of all loans, in percent, before taxes. */
export const TNA = 78;
/** The tax as a share of the loan, which the bank subtracts for the state. */
const STAMP_TAX = 0.012;

export const roundCents = (amount: number) => Math.round(amount * 100) / 100;
export const stampTaxOf = (amount: number) => roundCents(amount * STAMP_TAX);

/** Returns the loan that leaves exactly `amount` after the tax. */
export function lentFor(amount: number) {
  let lent = roundCents(amount / (1 - STAMP_TAX) - 0.02);
  while (roundCents(lent - stampTaxOf(lent)) < amount) lent = roundCents(lent + 0.01);
  return lent;
}

/** Returns equal monthly installments, the first one a month after `start`. */
export function duesOf(amount: number, count: number, start: string): LoanDue[] {
  const rate = TNA / 1200;
  const due = roundCents((amount * rate) / (1 - (1 + rate) ** -count));
  return Array.from({ length: count }, (_, index) => ({
    dueNumber: index + 1,
    dueDate: addMonths(start, index + 1),
    amount: due,
  }));
}

/** Converts a monthly interest rate to a yearly one in percent, with compound interest. */
export const yearly = (monthlyRate: number) => roundCents(((1 + monthlyRate) ** 12 - 1) * 100);

/** Returns the total cost per year, in percent: the rate at which the installments equal the loan minus its tax. */
export function cftOf(amount: number, dues: readonly Pick<LoanDue, 'amount'>[]) {
  const got = amount - stampTaxOf(amount);
  let [low, high] = [0, 1];
  while (high - low > 1e-9) {
    const rate = (low + high) / 2;
    const worth = dues.reduce((sum, due, index) => sum + due.amount / (1 + rate) ** (index + 1), 0);
    if (worth > got) low = rate;
    else high = rate;
  }
  return yearly(low);
}

export function simulationOf(amount: number, count: number, start: string): LoanSimulation {
  const dues = duesOf(amount, count, start);
  return {
    amount,
    dues,
    totalAmountToPay: roundCents((dues[0]?.amount ?? 0) * count),
    tna: TNA,
    cft: cftOf(amount, dues),
    stampTaxAmount: stampTaxOf(amount),
    firstPaymentDate: dues[0]?.dueDate ?? '',
  };
}
