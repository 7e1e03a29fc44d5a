import { ExchangeService } from '@/services/ExchangeService';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import type { FormattedAccount } from '@/utils/formatAccount';

import { type ExchangeTerms, termsOf } from './exchangeAmounts';

/** The prices of this moment between two accounts. Fails where the bank has none. */
export async function askTerms(
  origin: FormattedAccount,
  destination: FormattedAccount,
): Promise<ExchangeTerms> {
  const rates = await ExchangeService.getCurrencies([origin, destination]);
  const terms = termsOf(rates, origin.currency, destination.currency, SessionStore.help.coinTransaction);
  if (!terms) throw new ServiceError(undefined);
  return terms;
}
