import { kick } from './kick';

test.each([
  ['the first kick misses', 0, true, { isGoal: false, attempts: 1 }],
  ['the third kick is a goal', 2, true, { isGoal: true, attempts: 0 }],
  ['a kick after the third is a goal if there was none before', 7, true, { isGoal: true, attempts: 0 }],
  ['the third kick misses while the game is switched off', 2, false, { isGoal: false, attempts: 0 }],
])('%s', (_, attempts, isGameOn, result) => {
  expect(kick(attempts, 3, isGameOn)).toEqual(result);
});

test('six kicks bring two goals', () => {
  let attempts = 0;
  const goals = [1, 2, 3, 4, 5, 6].filter(() => {
    const result = kick(attempts, 3, true);
    attempts = result.attempts;
    return result.isGoal;
  });
  expect(goals).toEqual([3, 6]);
});
