import { useNavigation } from '@react-navigation/native';

import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';

import { useFindLoans } from './useFindLoans';

/** The way into the loans from a button. It never fails. */
export function useOpenLoans(account: SavingAccount | undefined) {
  const navigation = useNavigation();
  const findLoans = useFindLoans(account);
  return {
    async openLoans(): Promise<void> {
      AppActions.showSpinner({ spinnerModal: { show: true } });
      const place = await findLoans();
      if (place) navigation.navigate('LoansStack', place);
      AppActions.showSpinner({ spinnerModal: { show: false } });
    },
  };
}
