export const CurrencySymbol = { ARS: '$', USD: 'u$s', EUR: '€' } as const;

/** Returns the symbol for a currency code of the bank; `undefined` if the app doesn't know the currency. */
export const symbolOf = (code: string): string | undefined =>
  Object.hasOwn(CurrencySymbol, code) ? CurrencySymbol[code as keyof typeof CurrencySymbol] : undefined;

export const ARS_DIGITS_PRECISION = 2;
export const CRYPTO_DIGITS_PRECISION = 8;

export type CurrencyISOData = { symbol: string; isoName: string; precision: number };

/** The symbols and decimals of the currencies that the app shows, by their ISO codes. */
export const CurrenciesISOData = {
  ARS: { symbol: '$', isoName: 'ARS', precision: ARS_DIGITS_PRECISION },
  USD: { symbol: 'u$s', isoName: 'USD', precision: ARS_DIGITS_PRECISION },
  BTC: { symbol: 'BTC', isoName: 'BTC', precision: CRYPTO_DIGITS_PRECISION },
  ETH: { symbol: 'ETH', isoName: 'ETH', precision: CRYPTO_DIGITS_PRECISION },
  LTC: { symbol: 'LTC', isoName: 'LTC', precision: CRYPTO_DIGITS_PRECISION },
  USDC: { symbol: 'USDC', isoName: 'USDC', precision: ARS_DIGITS_PRECISION },
} as const satisfies Record<string, CurrencyISOData>;

export const CurrencyCodes = {
  ARS: 'ARS',
  USD: 'USD',
  EUR: 'EUR',
  MEP: 'MEP',
  BTC: 'BTC',
  LTC: 'LTC',
  ETH: 'ETH',
  USDC: 'USDC',
} as const;

export const EnumCurrency = { ARS: 'ARS', USD: 'USD', EUR: 'EUR' } as const;
export type EnumCurrency = (typeof EnumCurrency)[keyof typeof EnumCurrency];

export const EnumSymbol = CurrencySymbol;

// The core banking system identifies currencies by numbers, sent as texts.
export const isArsCurrency = (code: unknown) => code === '80';
export const isUsdCurrency = (code: unknown) => code === '2';
export const isEurCurrency = (code: unknown) => code === '98';

export const isArsCurrencyCode = (code: unknown) => code === EnumCurrency.ARS;
export const isUsdCurrencyCode = (code: unknown) => code === EnumCurrency.USD;
export const isEurCurrencyCode = (code: unknown) => code === EnumCurrency.EUR;
