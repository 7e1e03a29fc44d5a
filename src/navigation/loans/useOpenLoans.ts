import { useNavigation } from '@react-navigation/native';

import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { briefly } from '@/utils/openCalls';

import { useFindLoans } from './useFindLoans';

/** Opens the loans from a button. Never throws. */
export function useOpenLoans(account: SavingAccount | undefined) {
  const navigation = useNavigation();
  const findLoans = useFindLoans(account);
  return {
    async openLoans(): Promise<void> {
      const { place, problem } = (await whileSpinning(briefly(findLoans)).catch(showGenericError)) ?? {};
      if (problem) showErrorSheet({ title: problem });
      if (place) navigation.navigate('LoansStack', place);
    },
  };
}
