export type ChartPoint = {
  value: number;
  /** Stands under the line, where there is room. */
  label?: string;
  /** When that was, in full: "Octubre 2026". */
  name: string;
  /** The value as people read it: "$376.214,08". */
  text: string;
};
