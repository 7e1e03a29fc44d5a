export type ChoiceRow = {
  /** Distance between two options, in points. */
  step: number;
  count: number;
  /** Index of the chosen option. */
  chosen: number;
  onChoose: (index: number) => void;
};
