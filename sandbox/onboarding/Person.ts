/** A person's data, as in their identity document. */
export type Person = {
  number: string;
  names: string;
  lastNames: string;
  /** "14/03/1994". */
  birthDate: string;
  gender: string;
  /** The number of the document's issue: a newer document has another one. */
  order: string;
};
