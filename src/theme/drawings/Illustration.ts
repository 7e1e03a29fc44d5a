/** A larger drawing in colours of its own, as the text of an SVG document. */
export type Illustration = { width: number; height: number; source: string };
