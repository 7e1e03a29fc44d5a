import { bankToday } from '@/utils/bankToday';

import { dueState } from './dueState';

test.each([
  ['pending', 'until its date', 0],
  ['unpaid', 'after its date', -1],
])('a partly paid installment is %s %s', (state, _, days) => {
  const dueDate = bankToday().add(days, 'day').format('YYYY-MM-DD');
  expect(dueState({ dueNumber: 1, dueDate, amount: 400, status: 'PARTIAL' })).toBe(state);
});
