import { EnumLoanStatus } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import type { LoansStackParams } from '@/screens/loans/LoansStackParams';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { UserPhone } from '@/store/appSlice';

import { useGetLoanStatus } from './useGetLoanStatus';
import { useGetLoans } from './useGetLoans';
import { useGetPhoneDetails } from './useGetPhoneDetails';

type At<Screen extends keyof LoansStackParams> = { screen: Screen; params: LoansStackParams[Screen] };
type Place = At<'RefinancingOfferScreen'> | At<'LoanMainScreen'> | At<'LoansInfoScreen'>;

type Customer = { account: SavingAccount; userPhone: UserPhone; loanStatus: LoanStatus; loans: LoanList };

/** Chooses the first page: an offer to refinance, else the customer's past and current loans, else how to get one. */
function firstScreenOf({ loanStatus, loans, ...customer }: Customer): Place {
  const { loanDataType } = loanStatus;
  if (loanDataType === EnumLoanStatus.REFINANCING)
    return { screen: 'RefinancingOfferScreen', params: { ...customer, loanType: loanDataType } };
  if (loanDataType === EnumLoanStatus.ASSIGNED || loans.canceledLoans.length > 0)
    return { screen: 'LoanMainScreen', params: { ...customer, loanStatus, loans } };
  return { screen: 'LoansInfoScreen', params: { ...customer, loanStatus } };
}

/** `problem` tells the customer why there is no `place`. Without an account, there is neither. */
type Found = { place?: Place; problem?: string };

/** Finds the first page of the loans. */
export function useFindLoans(account: SavingAccount | undefined) {
  const { getLoans } = useGetLoans(account);
  const { getLoanStatus } = useGetLoanStatus(account);
  const { getPhoneDetails } = useGetPhoneDetails();
  return async (): Promise<Found> => {
    const [loans, loanStatus] = await Promise.all([getLoans(), getLoanStatus()]);
    if (!account) return {};
    const userPhone = await getPhoneDetails();
    if (!userPhone) return { problem: getText('loans.phoneError') };
    return { place: firstScreenOf({ account, userPhone, loanStatus, loans }) };
  };
}
