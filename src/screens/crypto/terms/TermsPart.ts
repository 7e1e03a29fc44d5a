/** A part of a legal text. One with only a heading is the title of the parts that follow. */
export type TermsPart = { heading?: string; paragraphs?: string[]; large?: boolean };
