import { type AmountRules, typeAmount } from './typeAmount';

const pesos: AmountRules = { precision: 2, numberLength: 11, limit: Number.MAX_SAFE_INTEGER };

/** Types keys one by one; "<" deletes the last character. Returns the text and every reported amount. */
function play(keys: string, rules = pesos) {
  let text = '';
  const reported: number[] = [];
  for (const key of keys) {
    const entry = typeAmount(key === '<' ? text.slice(0, -1) : text + key, text, rules);
    if (!entry) continue;
    text = entry.text;
    if (entry.value !== undefined) reported.push(entry.value);
  }
  return { text, reported };
}

test.each<[keys: string, text: string, reported: number[], rules?: Partial<AmountRules>]>([
  ['1500,5', '1500.5', [1, 15, 150, 1500, 1500, 1500.5]],
  ['1.05<7', '1.07', [1, 1, 1, 1.05, 1, 1.07]],
  ['1,234', '1.23', [1, 1, 1.2, 1.23]],
  ['5.5', '5.', [5, 5], { precision: 0 }],
  ['1,,.-x 2', '1.2', [1, 1, 1.2]],
  ['00', '', [0]],
  ['005', '5', [0, 5]],
  ['0,05', '0.05', [0, 0, 0, 0.05]],
  ['7<', '', [7, 0]],
  ['0,05<0,05', '.05', [0, 0, 0, 0.05, 0, 0, 0, 0, 0.05]],
  ['0,001<0,001', '.001', [0, 0, 0, 0, 0.001, 0, 0, 0, 0, 0, 0.001], { precision: 8 }],
  [',', '.', [0]],
  ['1500', '1000', [1, 15, 150, 1000], { limit: 1000 }],
  ['11', '10.5', [1, 10.5], { limit: 10.5 }],
  ['1234', '123', [1, 12, 123], { numberLength: 3 }],
  [
    '0,00012345',
    '0.00012345',
    [0, 0, 0, 0, 0, 0.0001, 0.00012, 0.000123, 0.0001234, 0.00012345],
    { precision: 8 },
  ],
])('typing the keys "%s" leaves the text "%s"', (keys, text, reported, rules = {}) => {
  expect(play(keys, { ...pesos, ...rules })).toEqual({ text, reported });
});

test.each([
  // what was there, what the field holds after the paste or the edit, what becomes of it
  ['', '1500,50', { text: '1500.50', value: 1500.5 }],
  ['', '1.500,50', undefined],
  ['', '1.500', undefined],
  ['', '$ 1500', undefined],
  ['', '-5', undefined],
  ['', '1e5', undefined],
  ['20', '2012345678.75', undefined],
  ['500', '00', { text: '00', value: 0 }],
  ['5', '00', { text: '', value: 0 }],
  ['0.00', '0.000,05', { text: '0.05', value: 0.05 }],
  ['105', '05', { text: '05', value: 5 }],
  ['05', '205', { text: '205', value: 205 }],
])('%j edited to %j gives %j', (before, input, expected) => {
  expect(typeAmount(input, before, pesos)).toEqual(expected);
});

test('every amount of cents reads as it was typed', () => {
  for (let cents = 0; cents < 100_000; cents += 7) {
    const text = `${Math.trunc(cents / 100)},${String(cents % 100).padStart(2, '0')}`;
    expect(typeAmount(text, '', pesos)?.value).toBe(cents / 100);
  }
});
