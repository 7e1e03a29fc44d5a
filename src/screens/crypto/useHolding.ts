import type { EnumCryptocurrencySymbols } from '@/constants/EnumCrypto';
import { CryptoService } from '@/services/CryptoService';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { tellServiceFailure } from './tellServiceFailure';

async function askAmount(symbol: EnumCryptocurrencySymbols) {
  const balances = await CryptoService.getBalances();
  return balances.find((balance) => balance.symbol === symbol)?.amount ?? '0';
}

/** Loads how much the customer holds of a coin. */
export const useHolding = (symbol: EnumCryptocurrencySymbols) =>
  useAnswer({
    about: symbol,
    isOptional: true,
    ask: () => askAmount(symbol),
    onFailure: (error) => tellServiceFailure(error, noop), // no message: the coin's page has a link to retry
  });
