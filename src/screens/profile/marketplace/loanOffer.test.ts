import type { Loan, LoanStatus } from '@/services/LoanService.types';

import { loanOffer } from './loanOffer';

const loan = (loanId: number, module: string) => ({ loanId, module }) as Loan;
const personal = loan(7, 'MOBILE_LOANS');
const refinancing = loan(7, 'REFINANCING');

test.each([
  ['who may borrow nothing and owes nothing', {}, [], 'none'],
  ['who may borrow', { maxLimitLoan: 1 }, [], 'personal'],
  ['who is owed by the bank', { nextDueAmount: -1 }, [], 'personal'],
  ['who is offered better terms', { maxLimitLoan: 1, loanDataType: 'REFINANCING' }, [], 'refinancing'],
  [
    'whose newest loan replaced a debt',
    { nextDueAmount: 10 },
    [loan(9, 'REFINANCING'), personal],
    'refinancing',
  ],
  ['the later of two equal loans', { nextDueAmount: 10 }, [refinancing, personal], 'personal'],
] as const)('%s', (_, status, activeLoans, offer) => {
  const unassigned = { loanDataType: 'UNASSIGNED', maxLimitLoan: 0, nextDueAmount: 0 };
  const loans = { activeLoans: [...activeLoans], canceledLoans: [] };
  expect(loanOffer({ ...unassigned, ...status } as LoanStatus, loans)).toBe(offer);
});
