/**
 * Decides whether a kick scores: every `winAttempts`th one does, wherever it is aimed. While the bank has switched the
 * game off, all kicks miss, and `attempts` starts again at 0.
 */
export function kick(attempts: number, winAttempts: number, isGameOn: boolean) {
  const isGoal = isGameOn && attempts + 1 >= winAttempts;
  return { isGoal, attempts: isGameOn && !isGoal ? attempts + 1 : 0 };
}
