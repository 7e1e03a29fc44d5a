import type { SavingAccount } from '@/services/SavingAccountService.types';
import Formatter from '@/utils/Formatter';

/** Returns what the debit card can spend as text: the balance of its account. */
export const availableText = (account: Pick<SavingAccount, 'symbol' | 'countableBalance'> | undefined) =>
  `${account?.symbol ?? '$'} ${Formatter.currencyWithSpace(account?.countableBalance, '', 2)}`;
