/** A larger drawing with its own colours, as SVG text. */
export type Illustration = { width: number; height: number; source: string };
