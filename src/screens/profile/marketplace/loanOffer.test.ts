import type { Loan, LoanStatus } from '@/services/LoanService.types';

import { loanOffer } from './loanOffer';

const loan = (loanId: number, module: string) => ({ loanId, module }) as Loan;
const personal = loan(7, 'MOBILE_LOANS');
const refinancing = loan(7, 'REFINANCING');

test.each([
  ['a customer who can’t borrow and owes nothing sees no loan', {}, [], 'none'],
  ['a customer who can borrow sees the personal loans', { maxLimitLoan: 1 }, [], 'personal'],
  ['a customer with a negative debt sees the personal loans', { nextDueAmount: -1 }, [], 'personal'],
  [
    'a debtor sees their loan, though the next installment is paid',
    { loanDataType: 'ASSIGNED' },
    [],
    'personal',
  ],
  ['a debtor sees their loan, though the bank counts it as none', {}, [personal], 'personal'],
  [
    'a customer who can refinance a debt sees the refinancing',
    { maxLimitLoan: 1, loanDataType: 'REFINANCING' },
    [],
    'refinancing',
  ],
  [
    'a customer whose newest loan is a refinancing sees the refinancing',
    { nextDueAmount: 10 },
    [loan(9, 'REFINANCING'), personal],
    'refinancing',
  ],
  ['of two equal loans, the later one counts', { nextDueAmount: 10 }, [refinancing, personal], 'personal'],
] as const)('%s', (_, status, activeLoans, offer) => {
  const unassigned = { loanDataType: 'UNASSIGNED', maxLimitLoan: 0, nextDueAmount: 0 };
  const loans = { activeLoans: [...activeLoans], canceledLoans: [] };
  expect(loanOffer({ ...unassigned, ...status } as LoanStatus, loans)).toBe(offer);
});
