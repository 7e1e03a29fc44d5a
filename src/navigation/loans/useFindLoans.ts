import { EnumLoanStatus } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import type { LoansStackParams } from '@/screens/loans/LoansStackParams';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { UserPhone } from '@/store/appSlice';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { cancellable } from '@/utils/openCalls';

import { noLoan, useGetLoanStatus } from './useGetLoanStatus';
import { useGetLoans } from './useGetLoans';
import { useGetPhoneDetails } from './useGetPhoneDetails';

type At<Screen extends keyof LoansStackParams> = { screen: Screen; params: LoansStackParams[Screen] };
type Place = At<'RefinancingOfferScreen'> | At<'LoanMainScreen'> | At<'LoansInfoScreen'>;

type Customer = {
  account: SavingAccount;
  userPhone: UserPhone | undefined;
  loanStatus: LoanStatus;
  loans: LoanList;
};

/**
 * Chooses the first page: an offer to refinance, else the customer's past and current loans, else how to get one. Without
 * a phone number, which new loans and refinancings need, there is only a page for customers who owe a loan.
 */
function firstScreenOf({ userPhone, loanStatus, loans, account }: Customer): Place | undefined {
  const { loanDataType } = loanStatus;
  const home = { screen: 'LoanMainScreen', params: { account, userPhone, loanStatus, loans } } as const;
  if (loanDataType === EnumLoanStatus.REFINANCING && userPhone)
    return {
      screen: 'RefinancingOfferScreen',
      params: { account, userPhone, loanType: loanDataType, loanStatus, loans },
    };
  if (loans.activeLoans.length > 0) return home;
  if (!userPhone) return undefined;
  if (loanDataType === EnumLoanStatus.ASSIGNED || loans.canceledLoans.length > 0) return home;
  return { screen: 'LoansInfoScreen', params: { account, userPhone, loanStatus } };
}

/** Stands in for the status of a customer who owes a loan, when the bank doesn't tell it. */
const unknownDebt: LoanStatus = { ...noLoan, loanDataType: EnumLoanStatus.ASSIGNED };

/** `problem` tells the customer why there is no `place`. Without an account, there is neither. */
type Found = { place?: Place; problem?: string };

/** Finds the first page of the loans. Customers who owe a loan don't wait long for anything but their loans. */
export function useFindLoans(account: SavingAccount | undefined) {
  const { getLoans } = useGetLoans(account);
  const { getLoanStatus } = useGetLoanStatus(account);
  const { getPhoneDetails } = useGetPhoneDetails();
  return async (): Promise<Found> => {
    if (!account) return {};
    const status = cancellable(getLoanStatus);
    const phone = cancellable(getPhoneDetails);
    status.answer.catch(noop); // a failure counts only once the loans are known
    try {
      const loans = await getLoans();
      const owes = loans.activeLoans.length > 0;
      const soon = <Answer>(answer: Promise<Answer>) =>
        owes ? inTime(answer).catch(() => undefined) : answer;
      const loanStatus = (await soon(status.answer)) ?? unknownDebt;
      const needsPhone = !owes || loanStatus.loanDataType === EnumLoanStatus.REFINANCING;
      const userPhone = needsPhone ? await soon(phone.answer) : undefined;
      const place = firstScreenOf({ account, userPhone, loanStatus, loans });
      return place ? { place } : { problem: getText('loans.phoneError') };
    } finally {
      status.cancel();
      phone.cancel();
    }
  };
}
