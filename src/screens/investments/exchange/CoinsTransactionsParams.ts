import type { FormattedAccount } from '@/utils/formatAccount';

/** The account that pays says whether foreign currency is bought or sold; without one, the pesos buy. */
export type CoinsTransactionsParams = {
  account?: FormattedAccount;
  isEuro?: boolean;
  isSelling?: boolean;
  title?: string;
};
