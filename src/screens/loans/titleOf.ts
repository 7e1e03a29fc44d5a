import { EnumLoanType } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';

/** Returns the title of the pages about a loan. A refinancing has its own. */
export const titleOf = (type: string | undefined): string =>
  getText(type === EnumLoanType.REFINANCING ? 'refinancing.title' : 'loans.personalLoans');
