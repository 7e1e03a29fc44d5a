import { useNavigation } from '@react-navigation/native';

import type { SavingAccount } from '@/services/SavingAccountService.types';
import { whileSpinning } from '@/store/whileSpinning';

import { useFindLoans } from './useFindLoans';

/** Opens the loans from a button. Never throws. */
export function useOpenLoans(account: SavingAccount | undefined) {
  const navigation = useNavigation();
  const findLoans = useFindLoans(account);
  return {
    async openLoans(): Promise<void> {
      const place = await whileSpinning(findLoans());
      if (place) navigation.navigate('LoansStack', place);
    },
  };
}
