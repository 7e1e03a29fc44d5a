import { named } from './named';

export const EnumCryptocurrencySymbols = named('BTC', 'ETH', 'LTC', 'USDC');
export type EnumCryptocurrencySymbols = keyof typeof EnumCryptocurrencySymbols;

/** What is accepted before the first purchase: the partner's terms, the bank's, and the risk. */
export const EnumCryptoTyCTypes = named('RIPIO', 'LUMO', 'RISK');
export type EnumCryptoTyCTypes = keyof typeof EnumCryptoTyCTypes;

export const EnumCryptoGuides = { HOW_BUY: 'COMO_COMPRAR', HOW_SELL: 'COMO_VENDER' } as const;
export type EnumCryptoGuides = (typeof EnumCryptoGuides)[keyof typeof EnumCryptoGuides];

export const EnumCryptoLearning = named('BITCOIN', 'CASHVSCRYPTO', 'WHATOTHERCRYPTOS', 'WHATSISBLOCKCHAIN');
export type EnumCryptoLearning = keyof typeof EnumCryptoLearning;

/** What a limit counts up in. */
export const EnumPeriod = named('DAILY', 'MONTHLY', 'YEARLY');
export type EnumPeriod = keyof typeof EnumPeriod;

export const EnumOperationType = { SELL: 'Venta', BUY: 'Compra' } as const;
export type EnumOperationType = (typeof EnumOperationType)[keyof typeof EnumOperationType];

/** How far back a chart of prices goes. */
export const EnumTypeChartSearch = named('DAILY', 'WEEKLY', 'MONTHLY', 'SEMESTLY', 'YEARLY');
export type EnumTypeChartSearch = keyof typeof EnumTypeChartSearch;

/** Why the bank refused an operation; each has a text of its own. */
export const EnumMessagesErrors = named(
  'CRYPTO_TIME_EXCEEDED',
  'CRYPTO_DEBIT_ERROR',
  'CRYPTO_ACCREDIT_ERROR',
  'CRYPTO_PURCHASE_ERROR',
  'CRYPTO_SALE_ERROR',
  'CRYPTO_SERVICE_UNAVAILABLE_ERROR',
);
export type EnumMessagesErrors = keyof typeof EnumMessagesErrors;
