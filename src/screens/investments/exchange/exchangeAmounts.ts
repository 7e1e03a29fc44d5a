import type { ExchangeRates } from '@/services/ExchangeService.types';
import { roundAmount } from '@/utils/roundAmount';

/** The bank's prices of one moment, for one direction. */
export type ExchangeTerms = {
  isPurchase: boolean;
  /** How much one unit of the paying account's currency buys. */
  rate: number;
  /** The price of one foreign unit in pesos, as the customer sees it and as it is sent to the bank. */
  price: number;
  /** A tax in percent, like `taxAfip`. Both are 0 on sales. */
  taxPais: number;
  taxAfip: number;
};

export type ExchangeAmounts = {
  /** The amount that leaves the account, taxes included. */
  origin: number;
  /** The debited amount before taxes, as it is sent to the bank. */
  debit: number;
  credit: number;
};

export const NO_AMOUNTS: ExchangeAmounts = { origin: 0, debit: 0, credit: 0 };

const taxFactor = ({ taxPais, taxAfip }: ExchangeTerms) => 1 + (taxPais + taxAfip) / 100;

/** Written by the bank's editors, as numbers or texts. */
type KnownTaxes = { taxPais?: unknown; taxAfip?: unknown } | null;

/** Reads a percentage that the bank's editors may write with a comma. */
const percentIn = (text: unknown) => Number.parseFloat(String(text).replace(',', '.')) || 0;

/** Returns the prices and taxes for one direction. Taxes that the bank's prices lack are taken from `known`. */
export function termsOf(
  rates: ExchangeRates,
  from: string,
  to: string,
  known: KnownTaxes = {},
): ExchangeTerms | undefined {
  const entry = rates[from + to];
  if (!entry?.rate || !entry.intuitiveRate) return undefined;
  const isPurchase = from === 'ARS';
  const percentage = (type: string, usual: unknown) =>
    isPurchase ? (entry.taxes.find((tax) => tax.type === type)?.percentage ?? percentIn(usual)) : 0;
  return {
    isPurchase,
    rate: entry.rate,
    price: entry.intuitiveRate,
    taxPais: percentage('TAX_27541', known?.taxPais),
    taxAfip: percentage('TAX_RG_4815', known?.taxAfip),
  };
}

/**
 * Calculates all amounts from the debited one. Pesos are rounded to a tenth of a cent, so that with their taxes they
 * add up to what was typed; dollars to cents.
 */
export function fromDebit(amount: number, terms: ExchangeTerms): ExchangeAmounts {
  const debit = roundAmount(amount, terms.isPurchase ? 3 : 2);
  return {
    origin: roundAmount(debit * taxFactor(terms)),
    debit,
    credit: roundAmount(debit * terms.rate),
  };
}

export const fromOrigin = (origin: number, terms: ExchangeTerms): ExchangeAmounts => ({
  ...fromDebit(origin / taxFactor(terms), terms),
  origin,
});

export const fromCredit = (credit: number, terms: ExchangeTerms): ExchangeAmounts => ({
  ...fromDebit(credit / terms.rate, terms),
  credit,
});
