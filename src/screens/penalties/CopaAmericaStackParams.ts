/** The game resets the stack at each of its ends, so nobody takes a kick back. */
export type CopaAmericaStackParams = {
  GoalScreen: undefined;
  SuccessGoalScreen: undefined;
  FailGoalScreen: undefined;
};
