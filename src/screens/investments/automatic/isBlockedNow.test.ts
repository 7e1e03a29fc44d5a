import { isBlockedNow } from './isBlockedNow';

test.each([
  ['10:00', '13:00', '12:59:59', false],
  ['10:00', '13:00', '13:00:00', true],
  ['10:00', '13:00', '16:00:59', true],
  ['10:00', '13:00', '16:01:00', false],
  ['20:00', '22:00', '23:00:00', true],
  ['20:00', '22:00', '00:30:00', true],
  ['20:00', '22:00', '01:01:00', false],
  ['21:30', '23:00', '00:30:00', true],
  ['23:00', '01:00', '03:30:00', true],
  [undefined, '13:00', '15:00:00', false],
  ['', '', '15:00:00', false],
])('with a block from "%s" to "%s" in Buenos Aires, %s UTC is blocked: %s', (start, end, time, blocked) => {
  expect(isBlockedNow(start, end, new Date(`2026-03-10T${time}Z`))).toBe(blocked);
});
