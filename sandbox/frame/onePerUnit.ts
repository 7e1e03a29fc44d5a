import type { Bank } from './Bank.ts';

const KEPT = 100;
const outcomes = new WeakMap<Bank, Map<string, Promise<unknown>>>();

/**
 * Carries each unit of work out once, and returns the same outcome when the request is repeated. Browsers repeat one by
 * themselves when a reused connection breaks before the answer: without this, a transfer would then be paid twice.
 */
export function onePerUnit<Outcome>(
  bank: Bank,
  unit: string | undefined,
  carryOut: () => Promise<Outcome>,
): Promise<Outcome> {
  if (!unit) return carryOut();
  const known = outcomes.get(bank) ?? new Map<string, Promise<unknown>>();
  outcomes.set(bank, known);
  const outcome = (known.get(unit) as Promise<Outcome> | undefined) ?? carryOut();
  known.set(unit, outcome);
  for (const oldest of known.keys()) {
    if (known.size <= KEPT) break;
    known.delete(oldest);
  }
  return outcome;
}
