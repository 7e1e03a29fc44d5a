/**
 * Every so many kicks one scores, wherever it was aimed. While the bank has the game switched off all of them miss, and
 * counting begins anew.
 */
export function kick(attempts: number, winAttempts: number, isGameOn: boolean) {
  const isGoal = isGameOn && attempts + 1 >= winAttempts;
  return { isGoal, attempts: isGameOn && !isGoal ? attempts + 1 : 0 };
}
