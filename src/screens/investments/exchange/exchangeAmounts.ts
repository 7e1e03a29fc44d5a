import type { ExchangeRates } from '@/services/ExchangeService.types';
import { roundAmount } from '@/utils/roundAmount';

/** The bank's prices of one moment, for one direction. */
export type ExchangeTerms = {
  isPurchase: boolean;
  /** What one unit given brings. */
  rate: number;
  /** Pesos for one foreign unit: what people read and what the bank is told. */
  price: number;
  /** Both in percent, and only on purchases. */
  taxPais: number;
  taxAfip: number;
};

export type ExchangeAmounts = {
  /** What leaves the account, taxes included. */
  origin: number;
  /** The same before taxes: what the bank is told. */
  debit: number;
  credit: number;
};

export const NO_AMOUNTS: ExchangeAmounts = { origin: 0, debit: 0, credit: 0 };

const taxFactor = ({ taxPais, taxAfip }: ExchangeTerms) => 1 + (taxPais + taxAfip) / 100;

type KnownTaxes = { taxPais?: string; taxAfip?: string };

/** A tax that the prices don't name is the one that the bank's help tells. */
export function termsOf(
  rates: ExchangeRates,
  from: string,
  to: string,
  known: KnownTaxes = {},
): ExchangeTerms | undefined {
  const entry = rates[from + to];
  if (!entry) return undefined;
  const isPurchase = from === 'ARS';
  const percentage = (type: string, usual: string | undefined) =>
    isPurchase ? (entry.taxes.find((tax) => tax.type === type)?.percentage ?? (Number(usual) || 0)) : 0;
  return {
    isPurchase,
    rate: entry.rate,
    price: entry.intuitiveRate,
    taxPais: percentage('TAX_27541', known.taxPais),
    taxAfip: percentage('TAX_RG_4815', known.taxAfip),
  };
}

/**
 * What is debited decides: at other terms it brings another amount and pays other taxes. A tenth of a cent lets the
 * pesos and their taxes add up to what was typed; dollars have cents.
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
