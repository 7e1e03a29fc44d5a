import { createHash } from 'node:crypto';

import type { BankAccount } from '../../src/services/SavingAccountService.types.ts';
import type { Clock } from './Clock.ts';
import { timeOf } from './calendar.ts';
import type { MovementKinds } from './MovementKinds.ts';
import { Refusal } from './Refusal.ts';

export type Account = {
  /** The customer's user name. */
  owner: string;
  number: string;
  subAccount: string;
  branch: string;
  cbu: string;
  alias: string;
  currency: 'ARS' | 'USD' | 'EUR';
  status: BankAccount['status'];
  /** Identifies the account in the app's calls. */
  token: string;
  /** In cents, like every amount in this file. */
  balance: number;
  /** The oldest first. */
  movements: Movement[];
};

export type Movement = {
  /** Date and time in Buenos Aires. */
  at: string;
  transactionNum: string;
  kind: keyof typeof MovementKinds;
  description: string;
  reference: string;
  /** Negative when the account paid. */
  amount: number;
  balance: number;
};

type Leg = {
  account: Account;
  kind: keyof typeof MovementKinds;
  description: string;
  reference?: string;
};

/** Without `from`, the money comes from outside the bank; without `to`, it goes there. */
export type Move = { amount: number; from?: Leg; to?: Leg; at?: Date };

/** All accounts of the bank. Money only moves: what one account gains, another one, or the outside, has lost. */
export class Ledger {
  readonly accounts: Account[] = [];
  /** The money that has left the bank, per currency. Together with all balances it always adds up to 0. */
  readonly outside = { ARS: 0, USD: 0, EUR: 0 };
  #transactions = 100_000;
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  open(account: Omit<Account, 'token' | 'balance' | 'movements'>): Account {
    const token = createHash('sha256').update(account.cbu).digest('hex').slice(0, 24);
    const opened = { ...account, token, balance: 0, movements: [] };
    this.accounts.push(opened);
    return opened;
  }

  of(owner: string) {
    return this.accounts.filter((account) => account.owner === owner);
  }

  /** Returns the account with all these fields. Refuses the call when there is none. */
  find(fields: Partial<Account>): Account {
    const wanted = Object.entries(fields);
    const found = this.accounts.find((account) =>
      wanted.every(([name, value]) => String(account[name as keyof Account]) === String(value)),
    );
    if (!found) throw new Refusal(404, 'ACCOUNT_NOT_FOUND', 'No existe la cuenta');
    return found;
  }

  /** Books all moves of an operation, or none of them. Returns number and time of the first. */
  move(first: Move, ...others: Move[]) {
    check([first, ...others]);
    const entered = this.#enter(first);
    for (const move of others) this.#enter(move);
    return entered;
  }

  #enter({ amount, from, to, at = this.#clock.now() }: Move) {
    this.#transactions += 1;
    const transactionNum = String(this.#transactions);
    if (from) enter(from, -amount, transactionNum, at);
    else if (to) this.outside[to.account.currency] -= amount;
    if (to) enter(to, amount, transactionNum, at);
    else if (from) this.outside[from.account.currency] += amount;
    return { transactionNum, at };
  }
}

function check(moves: Move[]) {
  const balances = new Map<Account, number>();
  const change = (account: Account, amount: number) => {
    const balance = (balances.get(account) ?? account.balance) + amount;
    balances.set(account, balance);
    return balance;
  };
  for (const { amount, from, to } of moves) {
    if (!Number.isSafeInteger(amount) || amount <= 0) throw new Refusal(422, 'INVALID_AMOUNT');
    if (from && to && to.account.currency !== from.account.currency)
      throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
    if (from && !canPay(from.account)) throw new Refusal(422, 'DEBIT_BLOCKED', 'Cuenta bloqueada');
    if (to) checkReceiver(to.account);
    if (from && change(from.account, -amount) < 0) throw new Refusal(422, 'INSUFICIENT_BALANCE');
    if (to) change(to.account, amount);
  }
}

const canPay = ({ status }: Account) => status === 'ACTIVE' || status === 'CREDIT_BLOCK';
export const canReceive = ({ status }: Account) => status === 'ACTIVE' || status === 'DEBIT_BLOCK';

/** Refuses an account that can't receive money. Call it before orders whose money arrives days later. */
export function checkReceiver(account: Account) {
  if (!canReceive(account)) throw new Refusal(422, 'CREDIT_BLOCKED', 'Cuenta bloqueada');
}

/** Whether an account can pay an amount. For automatic debits, which the bank skips otherwise. */
export const hasFunds = (account: Account, amount: number) => canPay(account) && account.balance >= amount;

function enter(
  { account, kind, description, reference = '' }: Leg,
  amount: number,
  transactionNum: string,
  at: Date,
) {
  account.balance += amount;
  account.movements.push({
    at: timeOf(at),
    transactionNum,
    kind,
    description,
    reference,
    amount,
    balance: account.balance,
  });
}
