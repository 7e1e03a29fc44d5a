/** Who somebody is by their document, as far as it was read or typed. */
export type DniData = {
  documentOrderId: string;
  /** The number 0 is none. */
  number: string | number;
  lastNames: string;
  names: string;
  /** "14/03/1994". */
  birthDate: string;
  /** "M", "F" or "X", typed also "O"; the bank's own reading may say anything. */
  gender: string;
};
