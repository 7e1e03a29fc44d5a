import { exceeds } from '@/utils/exceeds';

const LEAST = 1000;
const MOST = 100_000_000;

type Question = {
  amount: number;
  balance: number;
  /** The most that may run at once, in pesos. */
  limit: number | undefined;
  /** What already runs. */
  running: number | undefined;
};

/** What is wrong with an amount, and whether it may become a deposit or only be simulated. */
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
