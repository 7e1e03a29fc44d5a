import Formatter from './Formatter';

/** Writes a text without accents, capitals and outer blanks, so that a search for "jose " finds "José". */
export const foldText = (text: string): string => Formatter.normalize(text).trim().toLowerCase();
