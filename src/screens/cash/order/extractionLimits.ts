// Whether an amount of cash can be ordered: findAmountIssue, findRepeatIssue.
import { getText } from '@/i18n/getText';
import type { AccountLimits } from '@/services/SavingAccountService.types';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

const LEAST = 100;

/** Before the bank has told, nothing can be ordered. */
export const limitsUntilKnown: AccountLimits = { operationLimit: 0, used: 0, available: 15_000 };

/** What holds when the bank doesn't tell. */
export const usualLimits: AccountLimits = { operationLimit: 5000, used: 0, available: 5000 };

type Order = { amount: number; balance: number; limits: AccountLimits };

const limitText = (limit: number) =>
  getText('WOC.extractionLimitErrorMax', { limit: Formatter.currency(limit, '$', 0) });

function checksOf({ amount, balance, limits: { operationLimit, used, available } }: Order) {
  return {
    balance: exceeds(amount, balance) && getText('coinTransactions.error.insufficientFounds'),
    operation: exceeds(amount, operationLimit) && limitText(operationLimit),
    // `available` is the whole day's, also when some of it has been used.
    day: exceeds(amount + used, available) && limitText(available),
    least: amount > 0 && amount < LEAST && getText('WOC.extractionLimitErrorMin'),
  };
}

/** What is wrong with an amount while it is typed. */
export function findAmountIssue(order: Order): string | undefined {
  const { least, operation, day, balance } = checksOf(order);
  return least || operation || day || balance || undefined;
}

/** What keeps an order of the past from being made once more. */
export function findRepeatIssue(order: Order): string | undefined {
  const { balance, day, operation } = checksOf(order);
  return balance || day || operation || undefined;
}
