import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';

/** What the header says once the currency is chosen. */
export const titleOf = (currency: string): string =>
  getText(isArsCurrencyCode(currency) ? 'fixedTerms.navigationPesos' : 'fixedTerms.navigationDolars');
