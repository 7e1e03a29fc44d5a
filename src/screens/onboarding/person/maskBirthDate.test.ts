import { maskBirthDate } from './maskBirthDate';

test('a birth date gets its slashes while it is typed, and loses them when it is erased', () => {
  const seen: string[] = [];
  let text = '';
  for (const digit of '12051990') {
    text = maskBirthDate(text + digit, text);
    seen.push(text);
  }
  expect(seen).toEqual(['1', '12', '12/0', '12/05', '12/05/1', '12/05/19', '12/05/199', '12/05/1990']);
  expect(maskBirthDate('12/', '12/0')).toBe('12');
  expect(maskBirthDate('12/34', '12/3')).toBe('12');
});

test.each([
  // what is erased or typed in a date, and its text then
  ['1205/1990', '12/05/1990', '12/05/1990'],
  ['1/05/1990', '12/05/1990', '1/05/1990'],
  ['105/1990', '1/05/1990', '1/05/1990'],
  ['13/05/1990', '1/05/1990', '13/05/1990'],
  ['5/09', '25/09', '5/09'],
  ['15/09', '5/09', '15/09'],
  ['112/05', '12/05', '12/05'],
  ['12/0/1990', '12/05/1990', '12/0/1990'],
  ['12//1990', '12/0/1990', '12//1990'],
  ['12/1990', '12//1990', '12//1990'],
  ['12/95/1990', '12/5/1990', '12/5/1990'],
  ['12/05/19901', '12/05/1990', '12/05/1990'],
  ['12/05/', '12/05/1', '12/05'],
  [' 14-03-1994', '12/05/1990', '14/03/1994'],
])('a change to %j in the birth date %j gives %j', (text, before, date) => {
  expect(maskBirthDate(text, before)).toBe(date);
});
