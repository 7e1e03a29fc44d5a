import { getCryptoData } from './getCryptoData';

/** What the page of a coin is titled; the longest name gives way to its symbol. */
export const getCoin = (symbol: string): string =>
  symbol === 'USDC' ? symbol : (getCryptoData(symbol)?.label ?? '');
