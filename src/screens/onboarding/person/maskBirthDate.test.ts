import { maskBirthDate } from './maskBirthDate';

test('a birth date gets its slashes while it is typed, and loses them when it is erased', () => {
  const seen: string[] = [];
  let text = '';
  for (const digit of '12051990') {
    text = maskBirthDate(text + digit);
    seen.push(text);
  }
  expect(seen).toEqual(['1', '12', '12/0', '12/05', '12/05/1', '12/05/19', '12/05/199', '12/05/1990']);
  expect(maskBirthDate('12/')).toBe('12');
  expect(maskBirthDate('12/34')).toBe('12');
});
