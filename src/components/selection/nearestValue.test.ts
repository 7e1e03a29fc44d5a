import { nearestValue } from './nearestValue';

test.each([
  { wanted: 12_349, min: 1000, max: 250_050, step: 100, chosen: 12_300 },
  { wanted: 250_040, min: 1000, max: 250_050, step: 100, chosen: 250_000 },
  { wanted: 250_051, min: 1000, max: 250_050, step: 100, chosen: 250_050 },
  { wanted: 0.3049, min: 0, max: 1000.45, step: 0.01, chosen: 0.3 },
  { wanted: -1, min: 0, max: 0, step: 100, chosen: 0 },
  { wanted: 1234.8, min: 0, max: 10_000, chosen: 1234.8 },
])('$wanted between $min and $max gives $chosen', ({ wanted, chosen, ...slider }) => {
  expect(nearestValue(wanted, slider)).toBe(chosen);
});
