/** A piece of a paragraph that looks the same throughout. */
export type TextRun = {
  /** Its place in the text. */
  at: number;
  text: string;
  bold?: boolean;
  italic?: boolean;
  href?: string;
};
