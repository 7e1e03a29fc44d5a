import { EnumLoanStatus } from '@/constants/EnumLoans';
import type { LoansStackParams } from '@/screens/loans/LoansStackParams';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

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

/** Finds the first page of the loans. `undefined` without an account, and after a failure, which it shows. */
export function useFindLoans(account: SavingAccount | undefined) {
  const { getLoans } = useGetLoans(account);
  const { getLoanStatus } = useGetLoanStatus(account);
  const { getPhoneDetails } = useGetPhoneDetails();
  async function find(): Promise<Place | undefined> {
    const [loans, loanStatus] = await Promise.all([getLoans(), getLoanStatus()]);
    const userPhone = account && (await getPhoneDetails());
    return account && userPhone && firstScreenOf({ account, userPhone, loanStatus, loans });
  }
  return () => find().catch(() => showGenericError());
}
