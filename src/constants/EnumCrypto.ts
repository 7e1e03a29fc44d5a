import { named } from './named';

export const EnumCryptocurrencySymbols = named('BTC', 'ETH', 'LTC', 'USDC');
export type EnumCryptocurrencySymbols = keyof typeof EnumCryptocurrencySymbols;

/** The texts to accept before the first purchase: the partner's terms, the bank's terms, and the risks. */
export const EnumCryptoTyCTypes = named('RIPIO', 'LUMO', 'RISK');
export type EnumCryptoTyCTypes = keyof typeof EnumCryptoTyCTypes;

export const EnumCryptoGuides = { HOW_BUY: 'COMO_COMPRAR', HOW_SELL: 'COMO_VENDER' } as const;
export type EnumCryptoGuides = (typeof EnumCryptoGuides)[keyof typeof EnumCryptoGuides];

export const EnumCryptoLearning = named('BITCOIN', 'CASHVSCRYPTO', 'WHATOTHERCRYPTOS', 'WHATSISBLOCKCHAIN');
export type EnumCryptoLearning = keyof typeof EnumCryptoLearning;

/** The period for which a limit holds. */
export const EnumPeriod = named('DAILY', 'MONTHLY', 'YEARLY');
export type EnumPeriod = keyof typeof EnumPeriod;

export const EnumOperationType = { SELL: 'Venta', BUY: 'Compra' } as const;
export type EnumOperationType = (typeof EnumOperationType)[keyof typeof EnumOperationType];

/** The periods of a price chart. */
export const EnumTypeChartSearch = named('DAILY', 'WEEKLY', 'MONTHLY', 'SEMESTLY', 'YEARLY');
export type EnumTypeChartSearch = keyof typeof EnumTypeChartSearch;

/** The bank's reasons for refusing an operation. Each has its own text in the app. */
export const EnumMessagesErrors = named(
  'CRYPTO_TIME_EXCEEDED',
  'CRYPTO_DEBIT_ERROR',
  'CRYPTO_ACCREDIT_ERROR',
  'CRYPTO_PURCHASE_ERROR',
  'CRYPTO_SALE_ERROR',
  'CRYPTO_SERVICE_UNAVAILABLE_ERROR',
);
export type EnumMessagesErrors = keyof typeof EnumMessagesErrors;
