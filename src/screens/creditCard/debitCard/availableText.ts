import type { SavingAccount } from '@/services/SavingAccountService.types';
import Formatter from '@/utils/Formatter';

/** What the debit card can spend: the balance of the account behind it. */
export const availableText = (account: Pick<SavingAccount, 'symbol' | 'countableBalance'> | undefined) =>
  `${account?.symbol ?? '$'} ${Formatter.currencyWithSpace(account?.countableBalance, '', 2)}`;
