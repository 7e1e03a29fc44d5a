import { timeOverdue } from './progressOf';

test.each([
  ['2026-03-08', '12 días (venció el 08/03)'],
  ['2026-03-20', ''],
  ['2026-04-03', ''], // another statement has closed since the debt began
  [undefined, ''],
])('on 20 March, a statement due on %s is overdue for "%s"', (lastDueDate, says) => {
  jest.useFakeTimers({ now: new Date('2026-03-20T12:00:00-03:00') });
  expect(timeOverdue({ lastDueDate })).toBe(says);
  jest.useRealTimers();
});
