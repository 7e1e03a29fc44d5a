import type { Clock } from './Clock.ts';
import type { Account } from './Ledger.ts';
import { Refusal } from './Refusal.ts';

export type LimitType = 'TRANSFER' | 'EXTRACTION' | 'PMC';

// What an account may do in a day, in cents.
const DAILY = {
  ARS: { TRANSFER: 150_000_000, EXTRACTION: 20_000_000, PMC: 100_000_000 },
  USD: { TRANSFER: 1_250_000, EXTRACTION: 50_000, PMC: 100_000 },
  EUR: { TRANSFER: 1_250_000, EXTRACTION: 50_000, PMC: 100_000 },
} satisfies Record<Account['currency'], Record<LimitType, number>>;

/** What each account used of its daily limits. A new day begins at midnight in Buenos Aires. */
export class Limits {
  #used = new Map<string, number>();
  #agreed = new Map<string, number>();
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  #key = (account: Account, type: LimitType) => `${account.token} ${type} ${this.#clock.today()}`;

  /** Agrees on a limit with one customer. */
  set({ token }: Account, type: LimitType, total: number) {
    this.#agreed.set(`${token} ${type}`, total);
  }

  of(account: Account, type: LimitType) {
    const total = this.#agreed.get(`${account.token} ${type}`) ?? DAILY[account.currency][type];
    const used = this.#used.get(this.#key(account, type)) ?? 0;
    return { total, used, left: total - used };
  }

  /** Call it once everything else about the operation is accepted. */
  use(account: Account, type: LimitType, amount: number) {
    const { used, left } = this.of(account, type);
    if (amount > left) throw new Refusal(422, 'NO_LIMIT_AVAILABLE');
    this.#used.set(this.#key(account, type), used + amount);
  }
}
