import { fundSeries, wholeTicks, writeTick } from './fundSeries';

test.each([
  ['DAY', '2024-01-05', 'Ene 5', '5 de Enero'],
  ['DAY', '2024-01-05T02:59:59Z', 'Ene 4', '4 de Enero'],
  ['DAY', 'Jan 5, 2024', 'Ene 5', '5 de Enero'],
  ['MONTH', '2024-09-30', 'Sep 24', 'Septiembre 2024'],
  ['MONTH', '2024-09', 'Sep 24', 'Septiembre 2024'],
] as const)('a point by %s is named after its own day', (unit, date, label, name) => {
  expect(fundSeries([{ date, tenure: 376_214.08 }], unit, '$')).toEqual([
    { label, name, value: 376_214.08, text: '$376.214,08000' },
  ]);
});

test.each([
  [26_500, '27k'],
  [1500, '2k'],
  [999.6, '1000'],
  [0.4, '0'],
])('the scale of the chart shows %d as %s', (value, text) => expect(writeTick(value)).toBe(text));

test.each([
  [
    [750, 2250],
    ['1k', '2k'],
  ],
  [
    [300, 1200],
    ['500', '1k'],
  ],
  [
    [0.6, 2.1],
    ['1', '2'],
  ],
])('the scale of a chart that reaches over %j shows %j', (reach, texts) =>
  expect(wholeTicks(reach).map(writeTick)).toEqual(texts),
);
