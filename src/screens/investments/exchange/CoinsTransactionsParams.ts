import type { FormattedAccount } from '@/utils/formatAccount';

/** `account` pays: pesos buy foreign currency, any other currency is sold. Default: the peso account. */
export type CoinsTransactionsParams = {
  account?: FormattedAccount;
  isEuro?: boolean;
  isSelling?: boolean;
  title?: string;
};
