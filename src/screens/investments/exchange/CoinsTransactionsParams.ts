import type { FormattedAccount } from '@/utils/formatAccount';

/** `account` is debited: pesos buy dollars, any other currency is sold. Default: the peso account. */
export type CoinsTransactionsParams = {
  account?: FormattedAccount;
  isEuro?: boolean;
  isSelling?: boolean;
  title?: string;
};
