import { ExchangeService } from '@/services/ExchangeService';
import { ServiceError } from '@/services/http/ServiceError';
import { TooltipService } from '@/services/TooltipService';
import type { FormattedAccount } from '@/utils/formatAccount';

import { type ExchangeTerms, termsOf } from './exchangeAmounts';

/** Loads the current prices between two accounts. Throws if the bank has none. */
export async function askTerms(
  origin: FormattedAccount,
  destination: FormattedAccount,
): Promise<ExchangeTerms> {
  // Loads the confirmation's legal text, and with it the taxes that the prices may lack.
  const { coinTransaction } = await TooltipService.need();
  const rates = await ExchangeService.getCurrencies([origin, destination]);
  const terms = termsOf(rates, origin.currency, destination.currency, coinTransaction);
  if (!terms) throw new ServiceError(undefined);
  return terms;
}
