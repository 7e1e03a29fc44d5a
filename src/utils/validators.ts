// Validation of typed texts: validateEmail, validateAlias, isValidAlias, isNumeric, isAlphaNumeric, isAlphabetic,
// validateDate, areaCodeValidator, phoneNumberValidator. Fields validate while one types, so an empty text is valid
// unless a comment says otherwise.

const ADDRESS_PART = /^[^\s<>()[\]\\.,;:@"]+(?:\.[^\s<>()[\]\\.,;:@"]+)*$|^".+"$/;
const ADDRESS_HOST = /^(?:[a-z\d-]+\.)+[a-z]{2,}$|^\[\d{1,3}(?:\.\d{1,3}){3}\]$/i;

/** Whether a text is an e-mail address. The empty text isn't. */
export function validateEmail(text: string): boolean {
  const at = text.lastIndexOf('@');
  return at > 0 && ADDRESS_PART.test(text.slice(0, at)) && ADDRESS_HOST.test(text.slice(at + 1));
}

/** Accepts an account's alias, or the 22 digits of its CBU or CVU. */
export const validateAlias = (text: string): boolean => /^(?:[a-z\d.-]{6,20}|\d{22})?$/i.test(text);
export const isValidAlias = validateAlias;

export const isNumeric = (text: string): boolean => /^\d*$/.test(text);
export const isAlphaNumeric = (text: string): boolean => /^[a-z\d]*$/i.test(text);
export const isAlphabetic = (text: string): boolean => /^[A-Za-zÁÉÍÓÚÑáéíóúñ\s]*$/.test(text);

/** Checks only the format, such as DD/MM/YYYY: "31/02/2025" passes. */
export const validateDate = (text: string): boolean =>
  /^(?:(?:0?[1-9]|[12]\d|3[01])[/-](?:0?[1-9]|1[0-2])[/-]\d{4})?$/.test(text);

/** Whether a text may be an area code. The empty text isn't. */
export function areaCodeValidator(code: string): boolean {
  if (code.length < 3) return code === '11';
  return code.length > 4 || /^[23]/.test(code);
}

/** Requires both. After an area code of two to four digits, they must have ten digits together. */
export function phoneNumberValidator(areaCode: string, number: string): boolean {
  if (!areaCode || !number) return false;
  return areaCode.length < 2 || areaCode.length > 4 || areaCode.length + number.length === 10;
}
