import { readCode } from './readCode';

test.each([
  // the field after the change, the code before, its length, the code now
  ['12', '1', 4, '12'],
  ['12345', '1234', 4, '1234'],
  ['12934', '1234', 4, '1234'],
  ['123-456', '', 6, '123456'],
  [' 48 39\n', '', 4, '4839'],
  ['Tu código es 4839.', '', 4, '4839'],
  ['74839', '7', 4, '4839'],
  ['12345678', '1234', 4, '5678'],
  ['15671234', '1234', 4, '1567'],
  ['Tu código es 1299. Vence en 10 minutos', '1234', 4, '1299'],
  ['12a', '12', 4, '12'],
  ['', '1', 4, ''],
])('the input %j after the code %j (of %d digits) gives %j', (input, before, length, code) => {
  expect(readCode(input, before, length)).toBe(code);
});
