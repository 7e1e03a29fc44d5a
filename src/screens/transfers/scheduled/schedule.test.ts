import { describeNextRun } from './describeNextRun';
import { describeRuns } from './describeRuns';
import { firstDay } from './firstDay';

test.each([
  ['UNIQUE', '2027-03-05', 'el día 05/03/27', '05/03/2027'],
  ['ONEWEEK', '2027-03-07', 'cada domingos', 'Cada domingos - Próximo 07/03/2027'],
  ['TWOWEEK', '2027-03-08', 'los días lunes', 'Cada 2 semanas - Próximo 08/03/2027'],
  ['MONTH', '2027-03-05', 'el 5 de cada mes', 'Cada mes - Próximo 05/03/2027'],
] as const)('the frequency %s from %s on is described as "%s"', (type, day, runs, next) => {
  expect(describeRuns(type, day)).toContain(` ${runs} a partir de las 8 h.`);
  expect(describeNextRun(type, day)).toBe(next);
});

test.each([
  ['2027-02-28', false, 'Cada mes - Próximo 28/02/2027'], // the series may be for the 31st
  ['2027-02-28', true, ' el 28 de cada mes '],
  ['2027-03-28', false, ' el 28 de cada mes '],
  ['2027-03-31', false, ' el 31 de cada mes '],
])('a monthly transfer on %s (chosen by the customer: %s) is described as "%s"', (day, isChosen, text) => {
  expect(describeRuns('MONTH', day, isChosen)).toContain(text);
});

test.each([
  ['2027-03-11T02:30:00Z', '2027-03-11'], // 23:30 of the 10th in Buenos Aires
  ['2027-03-11T03:00:00Z', '2027-03-12'],
  ['2026-12-31T12:00:00Z', '2027-01-01'],
])('at %s, the first day that can be chosen is %s', (now, day) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(firstDay()).toBe(day);
  jest.useRealTimers();
});
