import type { FormattedAccount } from '@/utils/formatAccount';

import type { ExchangeAmounts, ExchangeTerms } from './exchangeAmounts';

/** An exchange at the prices of one moment. The confirmation, the order, its result and the receipt all use it. */
export type Exchange = {
  origin: FormattedAccount;
  destination: FormattedAccount;
  terms: ExchangeTerms;
  amounts: ExchangeAmounts;
};
