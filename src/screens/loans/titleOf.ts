import { EnumLoanType } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';

/** A refinancing is called by its name on every page about it, whether it is offered or being paid. */
export const titleOf = (type: string | undefined): string =>
  getText(type === EnumLoanType.REFINANCING ? 'refinancing.title' : 'loans.personalLoans');
