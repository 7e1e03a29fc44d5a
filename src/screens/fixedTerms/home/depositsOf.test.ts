import type { FixedTerm } from '@/services/FixedTermService.types';

import { depositsOf } from './depositsOf';

const deposit = (creationDate: string, statusType: string, currencyCode: string, capital: number) =>
  ({ creationDate, statusType, currencyCode, capital, interest: 0.1 }) as FixedTerm;

test('the newest deposit comes first, and only active ones in pesos are summed up, to the cent', () => {
  const deposits = depositsOf([
    deposit('2026-01-10', 'ACTIVE', 'ARS', 1000.1),
    deposit('2026-03-10', 'ACTIVE', 'ARS', 2000.2),
    deposit('2026-02-10', 'ACTIVE', 'USD', 5000),
    deposit('2025-12-10', 'INACTIVE', 'ARS', 9000),
    deposit('2026-03-11', 'CANCELLED', 'ARS', 9000),
  ]);
  expect(deposits.actives.map(({ creationDate }) => creationDate)).toEqual([
    '2026-03-10',
    '2026-02-10',
    '2026-01-10',
  ]);
  expect(deposits.expired).toHaveLength(1);
  expect(deposits).toMatchObject({ capital: 3000.3, interest: 0.2 });
});
