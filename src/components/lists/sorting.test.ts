import { moveItem, placeAfter } from './sorting';

test.each([
  ['over less than half of the next row stays in its place', 1, 24, 1],
  ['over more than half of the next row passes it', 1, 26, 2],
  ['up over more than half of a high row passes it', 1, -51, 0],
  ['far beyond the end becomes the last one', 1, 900, 3],
  ['far above the start becomes the first one', 2, -900, 0],
  ['by 0 points stays in its place', 2, 0, 2],
])('a row that is dragged %s', (_, from, distance, place) => {
  expect(placeAfter([100, 50, 50, 50], from, distance)).toBe(place);
});

test.each([
  [0, 2, 'bcad'],
  [3, 0, 'dabc'],
  [1, 1, 'abcd'],
])('moving an item from %i to %i gives %s', (from, to, order) => {
  expect(moveItem([...'abcd'], from, to).join('')).toBe(order);
});
