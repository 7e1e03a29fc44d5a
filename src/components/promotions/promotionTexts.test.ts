import { headlineOf } from './headlineOf';
import { textForDays } from './textForDays';

test.each([
  ['1,3,5', 'Lunes Miércoles y Viernes'],
  ['6,7', 'Sábados y Domingos'],
  ['2', 'Martes'],
  ['1,2,3,4,5,6,7', 'Todos los días'],
  ['9', ''],
])('the days %s read "%s"', (days, text) => expect(textForDays(days)).toBe(text));

test.each([
  ['25%OFF', '25%', 'OFF'],
  ['2%x&y%z', '2%', 'x&y'],
  ['6&cuotas&más', '6', 'cuotas'],
  ['2x1', '2x1', undefined],
])('%s is split into a large part and a small one', (banner, large, small) =>
  expect(headlineOf(banner)).toMatchObject({ large, ...(small && { small }) }),
);
