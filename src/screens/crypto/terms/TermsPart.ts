/** A piece of a legal text. A heading alone opens what follows it. */
export type TermsPart = { heading?: string; paragraphs?: string[]; large?: boolean };
