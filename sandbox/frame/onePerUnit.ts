import type { Bank } from './Bank.ts';

const KEPT = 100;
const outcomes = new WeakMap<Bank, Map<string, Promise<unknown>>>();

/**
 * Carries each unit of work out once, whoever brings it again. A browser does so by itself when a connection that it
 * had kept breaks before the answer: without this, a transfer would then be paid twice.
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
