import { bankToday } from '@/utils/bankToday';

import { daysInDebt } from './progressOf';

test('days in debt go on when the next statement has closed', () => {
  jest.useFakeTimers({ now: new Date('2026-03-20T12:00:00-03:00') });
  const inDebtSince = (lastDueDate: string) => daysInDebt({ lastDueDate });
  expect(inDebtSince(bankToday().subtract(12, 'day').format('YYYY-MM-DD'))).toBe(12);
  expect(inDebtSince('2026-04-03')).toBe(17);
  jest.useRealTimers();
});
