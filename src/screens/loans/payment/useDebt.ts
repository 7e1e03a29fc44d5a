import { LoanService } from '@/services/LoanService';
import { usePayingAccount } from '@/services/usePayingAccount';
import { useAnswer } from '@/utils/useAnswer';

import { dueState } from '../home/dueState';
import type { LoanPayment } from '../LoansStackParams';

/** Returns the loan to pay and its next installment, reloaded after every order, and how much the customer can pay. */
export function useDebt({ account, loan: known, due }: LoanPayment) {
  const { loanId, module } = known;
  const { spendable } = usePayingAccount('ARS', account.cbu);
  const { answer } = useAnswer({ about: loanId, ask: () => LoanService.getLoansDetail({ loanId }) });
  if (!answer) return { loan: known, due, spendable };
  const next = answer.dues.find((each) => dueState(each) !== 'paid');
  return { loan: { ...answer, loanId, module }, due: next, spendable };
}
