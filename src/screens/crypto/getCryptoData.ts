import type { EnumCryptocurrencySymbols } from '@/constants/EnumCrypto';

const coins = {
  BTC: { didi: 'bitcoin', label: 'Bitcoin' },
  ETH: { didi: 'ethereum', label: 'Ethereum' },
  LTC: { didi: 'litecoin', label: 'Litecoin' },
  USDC: { didi: 'usdcoin', label: 'USD Coin' },
} as const;

/** Returns the drawing and the name of a coin, or `undefined` for one that can't be traded here. */
export function getCryptoData(symbol: string) {
  if (!Object.hasOwn(coins, symbol)) return undefined;
  const known = symbol as EnumCryptocurrencySymbols;
  return { ...coins[known], symbol: known };
}
