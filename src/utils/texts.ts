// Small changes to texts: changeToAlphaNumeric, removeLetters, removeNumbers, capitalizeWords, capitalizeText, cutText,
// getElipsedSentence, unbroken, getInitialCharacters, isEqualIgnoreCase, isSameNumber, formatPhone, phoneWithoutPrefix,
// makeNumberAccount, getServiceAmount, fileNameVideoForImage, randomString.
import type { UserPhone } from '@/store/appSlice';

type Text = string | null | undefined;

export const changeToAlphaNumeric = (text = ''): string => text.replace(/[^a-z\d]/gi, '');
export const removeLetters = (text: string): string => text.replace(/[a-z]/gi, '');
export const removeNumbers = (text: string): string => text.replace(/\d/g, '');

/** "JUAN PÉREZ (hijo)" becomes "Juan Pérez (Hijo)". */
export const capitalizeWords = (text: Text): string =>
  (text ?? '')
    .toLowerCase()
    .replace(/[\p{L}\p{M}\d_]+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/** Runs of letters or of digits; "miCuenta" is two words. */
const wordsOf = (text: Text): string[] =>
  (text ?? '').replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2').match(/[\p{L}\p{M}]+|\d+/gu) ?? [];

/** Capitalizes each word, and replaces everything between two words by a single blank. */
export const capitalizeText = (text: Text): string => wordsOf(text).map(capitalizeWords).join(' ');

/** Shortens "Inmobiliaria" to "Inmobil..." if `max` is 10. */
export const cutText = (text: string, max: number): string =>
  text.length > max ? `${text.slice(0, max - 3)}...` : text;

/** Capitalizes and shortens: "CAJA DE AHORRO PESOS" becomes "Caja De..." if `max` is 10. */
export function getElipsedSentence(text: Text, max: number): string {
  const sentence = capitalizeText(text);
  return text && text.length > max ? `${sentence.slice(0, max - 3)}...` : sentence;
}

/** Keeps an amount and its currency on one line, wherever the sentence around them breaks. */
export const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');

export const getInitialCharacters = (text: Text): string =>
  wordsOf(text)
    .map((word) => [...word][0])
    .join('');

export const isEqualIgnoreCase = (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase();

const withoutZeros = (number: string) => String(number).replace(/^0+/, '');
/** Compares the numbers of documents or clients. A list of the bank may lack the zeros at their start. */
export const isSameNumber = (a: string, b: string): boolean => withoutZeros(a) === withoutZeros(b);

/** Formats a phone number like "+54 11 15 40001234". Leaves out missing parts. The country code may bring its "+". */
export function formatPhone(phone: Partial<UserPhone> | null | undefined): string {
  if (!phone) return '';
  const { countryCode, areaCode, prefix, number } = phone;
  return `+${[countryCode, areaCode, prefix, number].filter(Boolean).join(' ').replace('+', '')}`;
}

/** Formats a phone number as customers know it, without the mobile prefix 15: "+54 11 40001234". */
export const phoneWithoutPrefix = (phone: Partial<UserPhone> | null | undefined): string =>
  phone?.number ? formatPhone({ ...phone, prefix: '' }) : '';

type Part = string | number;
/** Formats an account's number like "0001-123456/0"; empty when its main part is unknown. */
export const makeNumberAccount = (branch: Part = '', account: Part = '', subAccount: Part = ''): string =>
  account === '' ? '' : `${branch}-${account}/${subAccount}`;

export const getServiceAmount = (
  symbol: string,
  service: { alternativeAmount?: Part | null; amount?: Part },
): string => `${symbol} ${service.alternativeAmount || service.amount}`;

/** Turns "videos/intro.final.mp4" into "INTRO". */
export const fileNameVideoForImage = (path: string): string =>
  path.replace(/^.*\//, '').replace(/\..*$/, '').toUpperCase();

/** Makes ids, never secrets: the result is predictable. */
export const randomString = (length: number): string =>
  Math.random()
    .toString(36)
    .slice(2, 2 + length);
