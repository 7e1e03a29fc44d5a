import type { Clock } from './Clock.ts';
import type { Account } from './Ledger.ts';
import { Refusal } from './Refusal.ts';

export type LimitType = 'TRANSFER' | 'EXTRACTION' | 'PMC';

// Default limits per account and day, in cents.
const DAILY = {
  ARS: { TRANSFER: 150_000_000, EXTRACTION: 20_000_000, PMC: 100_000_000 },
  USD: { TRANSFER: 1_250_000, EXTRACTION: 50_000, PMC: 100_000 },
  EUR: { TRANSFER: 1_250_000, EXTRACTION: 50_000, PMC: 100_000 },
} satisfies Record<Account['currency'], Record<LimitType, number>>;

/** The daily limits of accounts and how much of them is used. A day begins at midnight in Buenos Aires. */
export class Limits {
  #used = new Map<string, number>();
  #agreed = new Map<string, number>();
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  #key = (account: Account, type: LimitType) => `${account.token} ${type} ${this.#clock.today()}`;

  /** Gives an account a limit of its own instead of the default. */
  set({ token }: Account, type: LimitType, total: number) {
    this.#agreed.set(`${token} ${type}`, total);
  }

  of(account: Account, type: LimitType) {
    const total = this.#agreed.get(`${account.token} ${type}`) ?? DAILY[account.currency][type];
    const used = this.#used.get(this.#key(account, type)) ?? 0;
    return { total, used, left: total - used };
  }

  /** Counts an amount towards a limit, or refuses it. Call it after every other check. */
  use(account: Account, type: LimitType, amount: number) {
    const { used, left } = this.of(account, type);
    if (amount > left) throw new Refusal(422, 'NO_LIMIT_AVAILABLE');
    this.#used.set(this.#key(account, type), used + amount);
  }
}
