import type { SavingAccount } from '@/services/SavingAccountService.types';

type Choice = {
  currency: string;
  /** The index of the account's page in the carousel. */
  index: number;
};

/** Returns one choice per currency: its first account. */
export function accountChoices(accounts: readonly Pick<SavingAccount, 'currency'>[]): Choice[] {
  const currencies = [...new Set(accounts.map(({ currency }) => currency))];
  return currencies.map((currency) => ({
    currency,
    index: accounts.findIndex((account) => account.currency === currency),
  }));
}
