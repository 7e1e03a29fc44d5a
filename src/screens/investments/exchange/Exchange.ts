import type { FormattedAccount } from '@/utils/formatAccount';

import type { ExchangeAmounts, ExchangeTerms } from './exchangeAmounts';

/** One exchange at one reading of the prices: what is shown, ordered, told at the end and written on the receipt. */
export type Exchange = {
  origin: FormattedAccount;
  destination: FormattedAccount;
  terms: ExchangeTerms;
  amounts: ExchangeAmounts;
};
