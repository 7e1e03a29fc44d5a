import type { FixedTerm } from '@/services/FixedTermService.types';

import { depositsOf } from './depositsOf';

const deposit = (statusType: string, currencyCode: string, capital: number) =>
  ({ statusType, currencyCode, capital, interest: 0.1 }) as FixedTerm;

test('only active deposits in pesos are summed up, to the cent', () => {
  const deposits = depositsOf([
    deposit('ACTIVE', 'ARS', 1000.1),
    deposit('ACTIVE', 'ARS', 2000.2),
    deposit('ACTIVE', 'USD', 5000),
    deposit('INACTIVE', 'ARS', 9000),
    deposit('CANCELLED', 'ARS', 9000),
  ]);
  expect(deposits.actives).toHaveLength(3);
  expect(deposits.expired).toHaveLength(1);
  expect(deposits).toMatchObject({ capital: 3000.3, interest: 0.2 });
});
