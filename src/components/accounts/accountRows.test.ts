import type { SavingAccount } from '@/services/SavingAccountService.types';

import { accountRows } from './accountRows';

const accounts = [
  { currency: 'ARS', countableBalance: 1234.56 },
  { currency: 'USD', countableBalance: 80 },
] as SavingAccount[];
const mep = { hasMepAccount: true };

test.each([
  ['an account in pesos alone has no row for investments', accounts.slice(0, 1), mep, ['ARS 1.234,56']],
  ['dollars add a row for investments', accounts, mep, ['ARS 1.234,56', 'USD 80,00', 'Cuenta inversión']],
  ['the row for investments can be left out', accounts, undefined, ['ARS 1.234,56', 'USD 80,00']],
])('%s', (_, list, investments, titles) => {
  const rows = accountRows(list, { mep: investments, amountsVisible: true });
  expect(rows.map(({ title }) => title)).toEqual(titles);
});

test('hidden amounts show as dots', () => {
  const rows = accountRows(accounts, { mep: undefined, amountsVisible: false });
  expect(rows.map(({ title }) => title)).toEqual(['ARS ●●●●', 'USD ●●●●']);
});
