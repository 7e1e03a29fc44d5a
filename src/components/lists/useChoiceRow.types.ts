export type ChoiceRow = {
  /** Distance between two options, in points. */
  step: number;
  count: number;
  /** Index of the chosen option. */
  chosen: number;
  /** Called for every movement, so also with the option that is chosen already. */
  onChoose: (index: number) => void;
};
