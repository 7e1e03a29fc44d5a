import { act, render, screen } from '@testing-library/react-native';

import { CreditCardsService } from '@/services/CreditCardsService';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { bankToday } from '@/utils/bankToday';

import { DebtDaysLine } from './DebtDaysLine';

const statements = ['2026-02-20', '2026-01-20'].map((day) => ({
  month: day,
  finishDate: day,
  amount: 100.5,
}));

test.each([
  { case: 'that began with the last statement', dueDaysAgo: 12, paid: [100, 0.5], says: /superado 12 días$/ },
  { case: 'that may be older', dueDaysAgo: 1, paid: [100], says: /superado$/ },
  { case: 'after another statement has closed', dueDaysAgo: -3, paid: [100.5], says: /superado$/ },
])('a debt $case tells its age only if it is known', async ({ dueDaysAgo, paid, says }) => {
  jest.spyOn(CreditCardsService, 'getLastStatements').mockResolvedValue(statements);
  jest
    .spyOn(CreditCardsService, 'getReceiptOfPayments')
    .mockImplementation(async (month) =>
      month === '2026-01-20' ? paid.map((amount, cobNumber) => ({ amount, cobNumber, date: month })) : [],
    );
  const lastDueDate = bankToday().subtract(dueDaysAgo, 'day').format('YYYY-MM-DD');
  await render(<DebtDaysLine token="card" detail={{ lastDueDate } as CreditCardModel['detail']} />);
  await act(async () => undefined); // the bank's answers
  expect(screen.getByText(says)).toBeOnTheScreen();
});
