export const TAXES = { TAX_27541: 'TAX_27541', TAX_RG_4815: 'TAX_RG_4815' } as const;
export type TAXES = (typeof TAXES)[keyof typeof TAXES];

export type ExchangeTax = { type: TAXES; percentage: number };

export type ExchangeRate = {
  currencyFrom: { currency: string };
  currencyTo: { currency: string };
  /** How much of `currencyTo` one unit of `currencyFrom` buys. */
  rate: number;
  /** The price in pesos of one foreign unit, whatever the direction: what customers are shown. */
  intuitiveRate: number;
  taxes?: ExchangeTax[];
};

/** Exchange rates by the codes of both currencies: "ARSUSD" for a purchase of dollars. */
export type ExchangeRates = Record<string, Required<Pick<ExchangeRate, 'rate' | 'intuitiveRate' | 'taxes'>>>;

type ExchangedAccount = { branch: string; accountNumber: string; currency: string; subAccountNumber: string };

export type ExchangeHistoryItem = {
  rate: number;
  /** What was debited, in the debited account's currency. */
  amount: number;
  operation: { created: string; subAccount: ExchangedAccount; taxes?: ExchangeTax[] };
  /** The account that was credited. */
  subAccount: ExchangedAccount;
};

export type ExchangeHistoryPage = { dateFrom?: string; dateTo?: string; pgPage: number; pgSize: number };
