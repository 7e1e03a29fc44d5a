import type { SavingAccount } from './SavingAccountService.types';

/** Returns the fields that identify a savings account in an order. Some orders add others. */
export const subAccountOf = (account: SavingAccount) => ({
  accountNumber: account.account,
  branch: account.branch,
  currency: account.currency,
  module: account.module,
  operationType: account.operationType,
  subAccountNumber: account.subAccount,
});

export type SubAccount = ReturnType<typeof subAccountOf>;
