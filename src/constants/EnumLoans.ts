import { named } from './named';

export const EnumLoanType = { PERSONAL_LOAN: 'MOBILE_LOANS', REFINANCING: 'REFINANCING' } as const;
export type EnumLoanType = (typeof EnumLoanType)[keyof typeof EnumLoanType];

/** Whether the customer has a loan, has none, or can refinance one. */
export const EnumLoanStatus = named('ASSIGNED', 'UNASSIGNED', 'REFINANCING');
export type EnumLoanStatus = keyof typeof EnumLoanStatus;
