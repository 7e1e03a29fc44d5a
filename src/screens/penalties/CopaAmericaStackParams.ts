/** The game resets the stack after the kick, so that nobody can go back and kick again. */
export type CopaAmericaStackParams = {
  GoalScreen: undefined;
  SuccessGoalScreen: undefined;
  FailGoalScreen: undefined;
};
