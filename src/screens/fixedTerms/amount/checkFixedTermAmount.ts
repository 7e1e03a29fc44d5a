import { exceeds } from '@/utils/exceeds';

const LEAST = 1000;
const MOST = 100_000_000;

type Question = {
  amount: number;
  balance: number;
  /** The maximum for the sum of all active deposits, in pesos. */
  limit: number | undefined;
  /** The sum of the active deposits. */
  running: number | undefined;
};

/** Returns what is wrong with an amount, and whether it can be deposited or only simulated. */
export function checkFixedTermAmount({ amount, balance, limit, running }: Question) {
  const belowMinimum = amount !== 0 && amount < LEAST;
  const aboveMaximum = amount > MOST;
  const isSimulate = exceeds(amount, balance);
  const overBalance = isSimulate && amount >= LEAST;
  const isOverLimit = limit !== undefined && running !== undefined && exceeds(amount + running, limit);
  return {
    belowMinimum,
    aboveMaximum,
    overBalance,
    overLimit: isOverLimit && !aboveMaximum && !overBalance,
    isSimulate,
    exceedsLimit: isOverLimit && !isSimulate,
    canContinue: amount >= LEAST && !aboveMaximum,
  };
}
