import { accountChoices } from './accountChoices';
import { greet } from './greet';

test.each([
  ['05:59:59', 'Buenas noches'],
  ['06:00:00', 'Buenos días'],
  ['11:59:59', 'Buenos días'],
  ['12:00:00', 'Buenas tardes'],
  ['19:59:59', 'Buenas tardes'],
  ['20:00:00', 'Buenas noches'],
])('at %s the greeting is "%s"', (time, greeting) => {
  expect(greet(new Date(`2026-03-10T${time}`))).toBe(greeting);
});

test.each([
  [['ARS'], [['ARS', 0]]],
  [
    ['ARS', 'ARS', 'USD'],
    [
      ['ARS', 0],
      ['USD', 2],
    ],
  ],
  [
    ['ARS', 'BRL'],
    [
      ['ARS', 0],
      ['BRL', 1],
    ],
  ],
])('with accounts in %s each currency leads to its own page', (currencies, choices) => {
  const found = accountChoices(currencies.map((currency) => ({ currency })));
  expect(found.map(({ currency, index }) => [currency, index])).toEqual(choices);
});
