import { moveItem, placeAfter } from './sorting';

test.each([
  ['nearly half of the next one', 1, 24, 1],
  ['over the middle of the next one', 1, 26, 2],
  ['up, past a high one', 1, -51, 0],
  ['far beyond the end', 1, 900, 3],
  ['far above the start', 2, -900, 0],
  ['not at all', 2, 0, 2],
])('finds the new place of a row that was dragged %s', (_, from, distance, place) => {
  expect(placeAfter([100, 50, 50, 50], from, distance)).toBe(place);
});

test.each([
  [0, 2, 'bcad'],
  [3, 0, 'dabc'],
  [1, 1, 'abcd'],
])('moving an item from %i to %i gives %s', (from, to, order) => {
  expect(moveItem([...'abcd'], from, to).join('')).toBe(order);
});
