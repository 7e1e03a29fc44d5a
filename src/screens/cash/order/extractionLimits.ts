// Whether an amount of cash can be ordered: findAmountIssue, findRepeatIssue.
import { getText } from '@/i18n/getText';
import type { AccountLimits } from '@/services/SavingAccountService.types';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';

const LEAST = 100;

/** What holds when the bank doesn't tell. */
export const usualLimits: AccountLimits = { operationLimit: 5000, used: 0, available: 5000 };

/** The bank hasn't told yet: that is no limit of 0. */
const unknownLimits: AccountLimits = {
  operationLimit: Number.POSITIVE_INFINITY,
  used: 0,
  available: Number.POSITIVE_INFINITY,
};

type Order = { amount: number; balance: number; limits: AccountLimits | undefined };

const limitText = (limit: number) =>
  getText('WOC.extractionLimitErrorMax', { limit: Formatter.currency(limit, '$', 0) });

function checksOf({ amount, balance, limits = unknownLimits }: Order) {
  const { operationLimit, used, available } = limits;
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
