import { useNavigation } from '@react-navigation/native';

import { EnumLoanStatus } from '@/constants/EnumLoans';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions, type UserPhone } from '@/store/appSlice';

import { isRouteAvailable } from '../availableRoutes';
import { useGetLoanStatus } from './useGetLoanStatus';
import { useGetLoans } from './useGetLoans';
import { useGetPhoneDetails } from './useGetPhoneDetails';

type Customer = { account: SavingAccount; userPhone: UserPhone; loanStatus: LoanStatus; loans: LoanList };

/** A debt's better terms come first, then the loans of who has or had one, then what may be asked for. */
function firstScreenOf({ loanStatus, loans, ...common }: Customer): { screen: string; params: object } {
  const { loanDataType } = loanStatus;
  const params = { ...common, loanType: loanDataType };
  if (loanDataType === EnumLoanStatus.REFINANCING) return { screen: 'RefinancingOfferScreen', params };
  if (loanDataType === EnumLoanStatus.ASSIGNED || loans.canceledLoans.length > 0)
    return { screen: 'LoanMainScreen', params: { ...params, loanStatus, loans } };
  return { screen: 'LoansInfoScreen', params: { ...common, loanStatus } };
}

/** The way into the loans from a button. It never fails; without the feature it does nothing. */
export function useOpenLoans(account: SavingAccount | undefined) {
  const navigation = useNavigation();
  const { getLoans } = useGetLoans(account);
  const { getLoanStatus } = useGetLoanStatus(account);
  const { getPhoneDetails } = useGetPhoneDetails();

  return {
    async openLoans(): Promise<void> {
      if (!isRouteAvailable('LoansStack')) return;
      AppActions.showSpinner({ spinnerModal: { show: true } });
      const loans = await getLoans();
      const loanStatus = await getLoanStatus();
      const userPhone = account && (await getPhoneDetails());
      if (account && userPhone)
        navigation.navigate('LoansStack', firstScreenOf({ account, userPhone, loanStatus, loans }));
      AppActions.showSpinner({ spinnerModal: { show: false } });
    },
  };
}
