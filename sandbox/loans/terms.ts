import type { LoanDue, LoanSimulation } from '../../src/services/LoanService.types.ts';
import { addMonths } from '../frame/calendar.ts';

/** Yearly rates in percent; the second one counts the taxes in. */
export const TNA = 78;
export const CFT = 143.62;
const STAMP_TAX = 0.012;

export const roundCents = (amount: number) => Math.round(amount * 100) / 100;

/** Equal dues, one a month, the first a month after `start`. */
export function duesOf(amount: number, count: number, start: string): LoanDue[] {
  const rate = TNA / 1200;
  const due = roundCents((amount * rate) / (1 - (1 + rate) ** -count));
  return Array.from({ length: count }, (_, index) => ({
    dueNumber: index + 1,
    dueDate: addMonths(start, index + 1),
    amount: due,
  }));
}

export function simulationOf(amount: number, count: number, start: string): LoanSimulation {
  const dues = duesOf(amount, count, start);
  return {
    amount,
    dues,
    totalAmountToPay: roundCents((dues[0]?.amount ?? 0) * count),
    tna: TNA,
    cft: CFT,
    stampTaxAmount: roundCents(amount * STAMP_TAX),
    firstPaymentDate: dues[0]?.dueDate ?? '',
  };
}
