import type { SavingAccount } from './SavingAccountService.types';

/** A savings account as the bank's orders name it. Some want to know a little more. */
export const subAccountOf = (account: SavingAccount) => ({
  accountNumber: account.account,
  branch: account.branch,
  currency: account.currency,
  module: account.module,
  operationType: account.operationType,
  subAccountNumber: account.subAccount,
});

export type SubAccount = ReturnType<typeof subAccountOf>;
