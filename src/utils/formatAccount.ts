import type { SavingAccount } from '@/services/SavingAccountService.types';

/** An account as screens hand it to each other. */
export type FormattedAccount = SavingAccount & { accountId: string; number: string; amount: number };

export const formatAccount = (account: SavingAccount): FormattedAccount => ({
  ...account,
  accountId: account.account,
  number: account.numberAccount,
  amount: account.countableBalance,
});

export const formatAccountsList = (accounts: readonly SavingAccount[]): FormattedAccount[] =>
  accounts.map(formatAccount);

/** -1 when the account is not in the list. */
export const findAccountIndex = (
  accounts: readonly Pick<FormattedAccount, 'number'>[],
  account: Pick<FormattedAccount, 'number'>,
): number => accounts.findIndex(({ number }) => number === account.number);
