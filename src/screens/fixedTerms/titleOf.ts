import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';

/** Returns the header's title for deposits in a currency. */
export const titleOf = (currency: string): string =>
  getText(isArsCurrencyCode(currency) ? 'fixedTerms.navigationPesos' : 'fixedTerms.navigationDolars');
