import type { CreditCardDetail } from '@/services/CreditCardsService.types';

import { amountsToPay } from './amountsToPay';
import { firstOptions, optionsFor } from './payOptions';

const pesos = (value: number) => ({ value, currency: '$' });
const dollars = (value: number) => ({ value, currency: 'u$s' });

const detail: CreditCardDetail = {
  availableAmount: {},
  totalsToPay: { ars: pesos(7000), usd: dollars(0) },
  consumption: { ars: {}, usd: {} },
  minimumToPay: pesos(400),
  totalToPay: pesos(5000),
  totalPaid: pesos(0),
  totalToPayUsd: dollars(0),
  totalPaidUsd: dollars(0),
};
const owing = (change: Partial<CreditCardDetail>) => amountsToPay({ ...detail, ...change });

test.each([
  ['the statement', {}, [5000, 0, 400]],
  ['what a part payment left', { totalPaid: pesos(400.1) }, [4599.9, 0, 0]],
  ['the running purchases once it is paid', { totalPaid: pesos(5000) }, [7000, 0, 0]],
  ['the running purchases without one', { totalToPay: pesos(0) }, [7000, 0, 400]],
  [
    'its dollars alone, whatever was bought since',
    { totalPaid: pesos(5000), totalToPayUsd: dollars(20) },
    [0, 20, 0],
  ],
  [
    'its pesos alone',
    {
      totalsToPay: { ars: pesos(7000), usd: dollars(9) },
      totalToPayUsd: dollars(20),
      totalPaidUsd: dollars(20),
    },
    [5000, 0, 400],
  ],
  ['dollars that it never asked for', { totalsToPay: { ars: pesos(5000), usd: dollars(9) } }, [5000, 9, 400]],
  ['pesos that it never asked for', { totalToPay: pesos(0), totalToPayUsd: dollars(20) }, [7000, 20, 400]],
  ['dollars apart', { totalToPayUsd: dollars(20), totalPaidUsd: dollars(5) }, [5000, 15, 400]],
])('offers the right amounts to pay: %s', (_, change, expected) => {
  const amounts = owing(change);
  expect([amounts.pesos.value, amounts.dollars.value, amounts.minimum.value]).toEqual(expected);
});

type Balances = { pesos: number | undefined; dollars: number | undefined };
const both = { totalToPayUsd: dollars(20) };

test.each<[string, Partial<CreditCardDetail>, Balances, string[]]>([
  [
    'enough to the cent',
    {},
    { pesos: 5000, dollars: 0 },
    ['TOTAL_PAY_ARS', 'MINIMUM_PAY_ARS', 'OTHER_PAY_ARS'],
  ],
  ['a cent too little', {}, { pesos: 4999.99, dollars: 0 }, ['MINIMUM_PAY_ARS', 'OTHER_PAY_ARS']],
  ['no account in pesos', {}, { pesos: undefined, dollars: 9 }, ['OTHER_PAY_ARS']],
  [
    'nothing is no payment',
    { minimumToPay: pesos(0) },
    { pesos: 5000, dollars: 0 },
    ['TOTAL_PAY_ARS', 'OTHER_PAY_ARS'],
  ],
  ['dollars are asked about first', both, { pesos: 0, dollars: 0 }, ['PESOS_USD', 'PESOS', 'USD']],
])('enables the right ways to pay at first: %s', (_, change, balances, expected) => {
  const open = firstOptions({ amounts: owing(change), balances }).filter(({ disabled }) => !disabled);
  expect(open.map(({ methodToPay, paymentType }) => methodToPay ?? paymentType)).toEqual(expected);
});

test.each([
  ['PESOS_USD', false, 19.99, ['ALL_IN_ARS']],
  ['PESOS_USD', false, 20, ['ALL_IN_ARS', 'FOR_CURRENCY']],
  ['USD', false, 19.99, ['OTHER_PAY_USD']],
  ['USD', false, 20, ['TOTAL_PAY_USD', 'OTHER_PAY_USD']],
  ['PESOS', true, 20, ['OTHER_PAY_ARS']],
] as const)('options for %s, in advance %s, with %s dollars', (paymentType, isAdvance, balance, expected) => {
  const wallet = { amounts: owing(both), balances: { pesos: 0, dollars: balance } };
  const open = optionsFor(paymentType, wallet, isAdvance).filter(({ disabled }) => !disabled);
  expect(open.map(({ methodToPay }) => methodToPay)).toEqual(expected);
});
