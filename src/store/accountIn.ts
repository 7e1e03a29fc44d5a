import type { SavingAccount } from '@/services/SavingAccountService.types';

/** Returns the first account in a currency. */
export const accountIn = (
  currency: string | undefined,
  accounts: readonly SavingAccount[],
): SavingAccount | undefined => accounts.find((account) => account.currency === currency);
