import { getCryptoData } from './getCryptoData';

/** Returns the title of a coin's page: its name, but the symbol for the coin with the longest name. */
export const getCoin = (symbol: string): string =>
  symbol === 'USDC' ? symbol : (getCryptoData(symbol)?.label ?? '');
