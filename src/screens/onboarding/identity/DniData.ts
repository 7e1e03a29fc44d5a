/** A person's data from their identity document, as it was read or typed. */
export type DniData = {
  documentOrderId: string;
  /** `0` means that there is no number. */
  number: string | number;
  lastNames: string;
  names: string;
  /** "14/03/1994". */
  birthDate: string;
  /** "M", "F" or "X" from a barcode; "M", "F" or "O" when typed; any text when the bank reads the photos. */
  gender: string;
};
