export type ChartPoint = {
  value: number;
  /** Shown below the chart, if there is room. */
  label?: string;
  /** The point's date in full: "Octubre 2026". */
  name: string;
  /** The value as people read it: "$376.214,08". */
  text: string;
};
