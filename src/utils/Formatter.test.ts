import { calendarDay } from './calendarDay';
import Formatter from './Formatter';

test.each<[Parameters<typeof Formatter.currency>, string]>([
  [[], '$0,00'],
  [[null], '$0,00'],
  [['1234.5'], '$1.234,50'],
  [[1000000, '', 2], '1.000.000,00'],
  [[999.999], '$1.000,00'],
  [[1.005], '$1,01'],
  [[0.5, '$', 0], '$1'],
  [[-0.5, '$', 0], '-$1'],
  [[-0.001], '$0,00'],
  [[0.00000012, '', 8], '0,00000012'],
  [[1234.5, 'USD '], 'USD 1.234,50'],
  [[Number.NaN], '$0,00'],
])('currency of %j is %s', (args, text) => expect(Formatter.currency(...args)).toBe(text));

test('a blank separates unit and number, and a minus comes first', () => {
  expect(Formatter.currencyWithSpace(-2, 'USD')).toBe('-USD 2,00');
  expect([Formatter.dni(12345678), Formatter.dni('12345678')]).toEqual(['12.345.678', '12.345.678']);
});

test('`round` cuts decimals without losing a cent', () => {
  expect([10.999, -2.349, 1.15, 1e-9].map((value) => Formatter.round(value))).toEqual([
    10.99, -2.34, 1.15, 0,
  ]);
  expect(Formatter.round(10.999, 0)).toBe(10);
  const cents = Array.from({ length: 100_000 }, (_, cent) => Number(`${cent}e-2`));
  expect(cents.filter((amount) => Formatter.round(amount) !== amount)).toEqual([]);
});

test.each([
  ['date', '2024-03-09', '09/03/24'],
  ['date', '03-09-2024', '09/03/24'],
  ['date', '2024/03/09', '09/03/24'],
  ['date', '03/09/2024', '09/03/24'],
  ['date', '2024-03-09T01:30:00.000Z', '09/03/24'],
  ['date', '31-12-2024', 'Fecha inválida'],
  ['date', '2024-02-30', 'Fecha inválida'],
  ['date', '', 'Fecha inválida'],
  ['date', undefined, 'Fecha inválida'],
  ['dateWithoutYear', undefined, 'Fecha inválida'],
  ['dateCompleteYear', '2024-03-09', '09/03/2024'],
  ['dateDayMonth', '2024-09-05', '05 sep.'],
  ['dateDayMonthYear', '2024-01-05', '05 enero 2024'],
  ['dateMonthYear', '2024-12-01', 'diciembre 2024'],
  ['dateWithoutYear', '2024-06-05T00:00:00.000Z', '05/06'],
  ['dateWithHour', '2024-03-09 14:05:07', '09/03/24 · 14:05:07'],
  ['dateWithHour', '03-09-2024 14:05:07', '09/03/24 · 14:05:07'],
] as const)('%s of %j is %s', (operation, value, text) => expect(Formatter[operation](value)).toBe(text));

test('days and months are added by the calendar', () => {
  expect(Formatter.addDate('2024-01-31', 1, 'month')).toBe('2024-02-29');
  expect(Formatter.addDate('2024-03-01', -1, 'day')).toBe('2024-02-29');
  expect(Formatter.diff('2024-03-09', '2024-01-10', 'month')).toBe(-1);
});

test('a date from the bank is the same day in the phone’s time zone', () => {
  expect(calendarDay('2025-03-10').toDate()).toEqual(new Date(2025, 2, 10));
});

test.each([
  ['606126', '6061 26'],
  ['6061 2688-1234', '6061 2688 1234'],
  ['6061', '6061'],
  ['60612688123456789', '6061 2688 1234 56789'],
])('the transport card number %s is shown as %s', (typed, shown) =>
  expect(Formatter.maskSube(typed)).toBe(shown),
);

test('card numbers, genders and names are formatted', () => {
  expect(Formatter.removeSUBEMask('6061 2688 1234')).toBe('606126881234');
  expect(Formatter.maskCreditCardAMEX('345678901234567')).toBe('3456 789012 34567');
  expect(Formatter.maskCreditCardAMEX('3456789012345678')).toBe('3456789012345678');
  expect(Formatter.maskCreditCardAMEX(undefined)).toBe('');
  expect([Formatter.gender('M'), Formatter.gender('X')]).toEqual(['Masculino', undefined]);
  expect(Formatter.normalize('Ñandú Cœur Æon Straße')).toBe('Nandu Coeur Aeon Strasse');
});
