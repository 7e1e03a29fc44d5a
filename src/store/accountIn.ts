import type { SavingAccount } from '@/services/SavingAccountService.types';

/** The first of the accounts in a currency. */
export const accountIn = (
  currency: string | undefined,
  accounts: readonly SavingAccount[] | undefined,
): SavingAccount | undefined => accounts?.find((account) => account.currency === currency);
