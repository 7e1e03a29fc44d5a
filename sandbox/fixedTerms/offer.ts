import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const SHORTEST = 30;
const LONGEST = 365;

/** Yearly interest rates in percent, each with the shortest term that gets it, in days. */
const RATES = table<[days: number, rate: number][]>({
  ARS: [
    [30, 29],
    [60, 30.5],
    [90, 31],
    [180, 32],
    [360, 33],
  ],
  USD: [
    [30, 0.5],
    [90, 1],
    [180, 1.5],
    [360, 2],
  ],
});

/** Returns rate and interest for a deposit. Amounts are in cents, the term in days. */
export function offer(capital: number, currency: string, term: number) {
  const rates = RATES[currency];
  if (!rates) throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
  if (!Number.isInteger(term) || term < SHORTEST || term > LONGEST) throw new Refusal(422, 'INVALID_TERM');
  if (!Number.isSafeInteger(capital) || capital < 100_000) throw new Refusal(422, 'INVALID_AMOUNT');
  const rate = rates.findLast(([days]) => term >= days)?.[1] ?? 0;
  return { rate, interest: Math.round((capital * rate * term) / 36_500) };
}
