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
  /** Names the account in the app's calls. */
  token: string;
  /** In cents, as every amount here. */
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

/** Without `from` or `to` the money comes from, or goes to, somewhere outside the bank. */
type Move = { amount: number; from?: Leg; to?: Leg; at?: Date };

/** All accounts of the bank. Money only moves: what one account gains, another one, or the outside, has lost. */
export class Ledger {
  readonly accounts: Account[] = [];
  /** What the outside has gained, per currency: the balances and this always add up to nothing. */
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

  /** The account that has all these fields; refuses the call when there is none. */
  find(fields: Partial<Account>): Account {
    const wanted = Object.entries(fields);
    const found = this.accounts.find((account) =>
      wanted.every(([name, value]) => String(account[name as keyof Account]) === String(value)),
    );
    if (!found) throw new Refusal(404, 'ACCOUNT_NOT_FOUND', 'No existe la cuenta');
    return found;
  }

  /** Carries a move out whole or refuses it whole. */
  move({ amount, from, to, at = this.#clock.now() }: Move) {
    if (!Number.isSafeInteger(amount) || amount <= 0) throw new Refusal(422, 'INVALID_AMOUNT');
    const currency = (from ?? to)?.account.currency;
    if (!currency) throw new Error('A move needs an account');
    if (from && to && to.account.currency !== currency) throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
    if (from && !canPay(from.account)) throw new Refusal(422, 'DEBIT_BLOCKED', 'Cuenta bloqueada');
    if (to && !canReceive(to.account)) throw new Refusal(422, 'CREDIT_BLOCKED', 'Cuenta bloqueada');
    if (from && from.account.balance < amount) throw new Refusal(422, 'INSUFICIENT_BALANCE');

    this.#transactions += 1;
    const transactionNum = String(this.#transactions);
    if (from) enter(from, -amount, transactionNum, at);
    else this.outside[currency] -= amount;
    if (to) enter(to, amount, transactionNum, at);
    else this.outside[currency] += amount;
    return { transactionNum, at };
  }
}

const canPay = ({ status }: Account) => status === 'ACTIVE' || status === 'CREDIT_BLOCK';
const canReceive = ({ status }: Account) => status === 'ACTIVE' || status === 'DEBIT_BLOCK';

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
