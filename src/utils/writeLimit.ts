import Formatter from './Formatter';

/** Writes a limit in whole pesos. Cuts the cents: rounded up, the amount that the customer reads would be refused. */
export const writeLimit = (pesos: number, sign = ''): string =>
  Formatter.currency(Formatter.round(pesos, 0), sign, 0);
