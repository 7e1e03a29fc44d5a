// Whether an amount of cash can be ordered: findAmountIssue, findRepeatIssue.
import { getText } from '@/i18n/getText';
import type { AccountLimits } from '@/services/SavingAccountService.types';
import { exceeds } from '@/utils/exceeds';
import { writeLimit } from '@/utils/writeLimit';

const LEAST = 100;

/** The limits that apply when the bank's could not be loaded. */
export const usualLimits: AccountLimits = { operationLimit: 5000, used: 0, available: 5000 };

/** Used while the bank's limits load, so that no amount exceeds them. */
const unknownLimits: AccountLimits = {
  operationLimit: Number.POSITIVE_INFINITY,
  used: 0,
  available: Number.POSITIVE_INFINITY,
};

type Order = { amount: number; balance: number; limits: AccountLimits | undefined };

const limitText = (limit: number) =>
  getText('WOC.extractionLimitErrorMax', { limit: writeLimit(limit, '$') });

function checksOf({ amount, balance, limits = unknownLimits }: Order) {
  const { operationLimit, used, available } = limits;
  return {
    balance: exceeds(amount, balance) && getText('coinTransactions.error.insufficientFounds'),
    operation: exceeds(amount, operationLimit) && limitText(operationLimit),
    // `available` is the limit of the whole day, including what was `used`.
    day: exceeds(amount + used, available) && limitText(available),
    least: amount > 0 && amount < LEAST && getText('WOC.extractionLimitErrorMin'),
  };
}

/** Returns the error message for an amount while it is typed, if there is one. */
export function findAmountIssue(order: Order): string | undefined {
  const { least, operation, day, balance } = checksOf(order);
  return least || operation || day || balance || undefined;
}

/** Returns the error message when a past order can't be repeated. */
export function findRepeatIssue(order: Order): string | undefined {
  const { balance, day, operation } = checksOf(order);
  return balance || day || operation || undefined;
}
