import type { FormattedAccount } from '@/utils/formatAccount';

import { checkExchange } from './checkExchange';
import { type ExchangeTerms, fromCredit, fromDebit, fromOrigin, termsOf } from './exchangeAmounts';
import { writeExchangePrice } from './writeExchangePrice';

const buying: ExchangeTerms = { isPurchase: true, rate: 0.01, price: 100, taxPais: 30, taxAfip: 35 };
const selling: ExchangeTerms = { isPurchase: false, rate: 90, price: 90, taxPais: 0, taxAfip: 0 };

test('any of the three amounts gives the same other two, taxes included', () => {
  const amounts = { origin: 1650, debit: 1000, credit: 10 };
  for (const found of [fromOrigin(1650, buying), fromCredit(10, buying), fromDebit(1000, buying)]) {
    expect(found.origin).toBeCloseTo(amounts.origin);
    expect(found.debit).toBeCloseTo(amounts.debit);
    expect(found.credit).toBeCloseTo(amounts.credit);
  }
  expect(fromOrigin(2, selling)).toEqual({ origin: 2, debit: 2, credit: 180 });
});

test('the debited amount is rounded, and the other amounts are calculated from it', () => {
  const { debit } = fromCredit(100_000, { ...selling, rate: 1415, price: 1415 });
  expect(fromDebit(debit, { ...selling, rate: 1415 })).toEqual({ origin: 70.67, debit, credit: 99_998.05 });
  const { debit: pesos } = fromOrigin(100_000, buying);
  expect(fromDebit(pesos, buying)).toEqual({ origin: 100_000, debit: 60_606.061, credit: 606.06 });
});

test.each([
  ['half a dollar is too little to buy', fromCredit(0.5, buying), buying, 'La compra mínima es de US$ 1'],
  ['so are pesos for less than a cent', fromOrigin(0.5, buying), buying, 'La compra mínima es de US$ 1'],
  ['and pesos for almost a dollar', fromOrigin(164.9, buying), buying, 'La compra mínima es de US$ 1'],
  ['one dollar can be bought', fromCredit(1, buying), buying, ''],
  [
    'a purchase is refused if the balance covers it only without taxes',
    fromCredit(70, buying),
    buying,
    'Saldo insuficiente',
  ],
  ['99 cents are too little to sell', fromOrigin(0.99, selling), selling, 'La venta mínima es de US$ 1'],
  ['so is less than a cent', fromCredit(0.4, selling), selling, 'La venta mínima es de US$ 1'],
  ['the whole balance can be sold', fromOrigin(10_000, selling), selling, ''],
])('%s', (_, amounts, terms, says) => {
  expect(checkExchange(amounts, terms, 10_000)).toBe(says);
});

test('purchases pay the taxes of the prices or the known ones, sales none, and a pair without a price has no terms', () => {
  const taxes = [{ type: 'TAX_RG_4815' as const, percentage: 30 }];
  const rates = {
    ARSUSD: { rate: 0.001, intuitiveRate: 1000, taxes },
    USDARS: { rate: 950, intuitiveRate: 950, taxes },
  };
  expect(termsOf(rates, 'ARS', 'USD')).toMatchObject({ isPurchase: true, taxPais: 0, taxAfip: 30 });
  const known = { taxPais: '7,5', taxAfip: '35' };
  expect(termsOf(rates, 'ARS', 'USD', known)).toMatchObject({ taxPais: 7.5, taxAfip: 30 });
  expect(termsOf(rates, 'ARS', 'USD', { taxPais: 7.5 })).toMatchObject({ taxPais: 7.5 }); // written as a number
  expect(termsOf(rates, 'USD', 'ARS', known)).toMatchObject({ isPurchase: false, taxPais: 0, taxAfip: 0 });
  expect(termsOf(rates, 'ARS', 'EUR')).toBeUndefined();
  expect(termsOf({ ARSUSD: { ...rates.ARSUSD, rate: 0 } }, 'ARS', 'USD')).toBeUndefined();
});

test('the price of a purchase names the sum of its taxes', () => {
  const account = { symbol: '$' } as FormattedAccount;
  const terms = { ...buying, taxPais: 7.2, taxAfip: 30.1 };
  expect(writeExchangePrice({ origin: account, destination: account, terms })).toContain('Impuesto 37.3%');
});
