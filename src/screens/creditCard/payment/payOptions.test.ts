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
  ['an unpaid statement can be paid in full, or its minimum', {}, [5000, 0, 400]],
  ['after a partial payment, the rest can be paid', { totalPaid: pesos(400.1) }, [4599.9, 0, 0]],
  ['once the statement is paid, new purchases can be paid', { totalPaid: pesos(5000) }, [7000, 0, 0]],
  ['without a statement, the current purchases can be paid', { totalToPay: pesos(0) }, [7000, 0, 400]],
  [
    'if only the dollars of the statement are unpaid, only they can be paid',
    { totalPaid: pesos(5000), totalToPayUsd: dollars(20) },
    [0, 20, 0],
  ],
  [
    'if only the pesos of the statement are unpaid, only they can be paid',
    {
      totalsToPay: { ars: pesos(7000), usd: dollars(9) },
      totalToPayUsd: dollars(20),
      totalPaidUsd: dollars(20),
    },
    [5000, 0, 400],
  ],
  [
    'after a cent too much in pesos, the dollars can still be paid',
    { totalPaid: pesos(5000.01), totalToPayUsd: dollars(20) },
    [0, 20, 0],
  ],
  [
    'once the bank has booked surplus pesos as dollars, new purchases can be paid',
    {
      totalPaid: pesos(5000.01),
      totalToPayUsd: dollars(20),
      totalPaidUsd: dollars(20),
      totalsToPay: { ars: pesos(7000), usd: dollars(9) },
    },
    [7000, 9, 0],
  ],
  ['dollars can be paid in advance', { totalsToPay: { ars: pesos(5000), usd: dollars(9) } }, [5000, 9, 400]],
  ['pesos can be paid in advance', { totalToPay: pesos(0), totalToPayUsd: dollars(20) }, [7000, 20, 400]],
  [
    'pesos that were paid ahead don’t pay for dollars',
    { totalToPay: pesos(-500), totalToPayUsd: dollars(20) },
    [7000, 20, 400],
  ],
  ['a refund in dollars is no debt', { totalsToPay: { ars: pesos(7000), usd: dollars(-9) } }, [5000, 0, 400]],
  ['dollars are paid separately', { totalToPayUsd: dollars(20), totalPaidUsd: dollars(5) }, [5000, 15, 400]],
])('%s', (_, change, expected) => {
  const amounts = owing(change);
  expect([amounts.pesos.value, amounts.dollars.value, amounts.minimum.value]).toEqual(expected);
});

type Balances = { pesos: number | undefined; dollars: number | undefined };
const both = { totalToPayUsd: dollars(20) };

test.each<[string, Partial<CreditCardDetail>, Balances, string[]]>([
  [
    'a balance of exactly the total enables all options',
    {},
    { pesos: 5000, dollars: 0 },
    ['TOTAL_PAY_ARS', 'MINIMUM_PAY_ARS', 'OTHER_PAY_ARS'],
  ],
  [
    'a balance of a cent less than the total disables the full payment',
    {},
    { pesos: 4999.99, dollars: 0 },
    ['MINIMUM_PAY_ARS', 'OTHER_PAY_ARS'],
  ],
  ['without pesos, only another amount can be paid', {}, { pesos: undefined, dollars: 9 }, ['OTHER_PAY_ARS']],
  [
    'a minimum payment of 0 is disabled',
    { minimumToPay: pesos(0) },
    { pesos: 5000, dollars: 0 },
    ['TOTAL_PAY_ARS', 'OTHER_PAY_ARS'],
  ],
  [
    'a customer who also owes dollars first chooses which currencies to pay',
    both,
    { pesos: 0, dollars: 0 },
    ['PESOS_USD', 'PESOS', 'USD'],
  ],
])('%s', (_, change, balances, expected) => {
  const open = firstOptions({ amounts: owing(change), balances }).filter(({ disabled }) => !disabled);
  expect(open.map(({ methodToPay, paymentType }) => methodToPay ?? paymentType)).toEqual(expected);
});

test.each([
  ['PESOS_USD', false, 19.99, ['ALL_IN_ARS']],
  ['PESOS_USD', false, 20, ['ALL_IN_ARS', 'FOR_CURRENCY']],
  ['USD', false, 19.99, ['OTHER_PAY_USD']],
  ['USD', false, 20, ['TOTAL_PAY_USD', 'OTHER_PAY_USD']],
  ['PESOS', true, 20, ['OTHER_PAY_ARS']],
] as const)(
  'paying %s (in advance: %s) with a balance of %s dollars enables %j',
  (paymentType, isAdvance, balance, expected) => {
    const wallet = { amounts: owing(both), balances: { pesos: 0, dollars: balance } };
    const open = optionsFor(paymentType, wallet, isAdvance).filter(({ disabled }) => !disabled);
    expect(open.map(({ methodToPay }) => methodToPay)).toEqual(expected);
  },
);
