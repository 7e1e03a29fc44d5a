/** A piece of a paragraph that looks the same throughout. */
export type TextRun = {
  /** Different for each piece of a text, so it serves as a React key. */
  at: number;
  text: string;
  bold?: boolean;
  italic?: boolean;
  href?: string;
};
