import { useNavigation } from '@react-navigation/native';

import { useValidatedPhone } from '@/components/security/useValidatedPhone';
import { FlowTypes } from '@/constants/FlowTypes';
import { isOffered } from '@/services/flowStatus/isOffered';
import { whileSpinning } from '@/store/whileSpinning';

/** Stands before every way to the official exchange. */
export function useExchangeGate() {
  const { isFocused } = useNavigation();
  const phone = useValidatedPhone();
  const check = async () =>
    (await isOffered(FlowTypes.COIN_TRANSACTIONS)) && (await phone.ensureValidatedPhone());
  return {
    ...phone,
    /** If not, the customer has been told why, or is asked for the phone. */
    canExchange: async () => (await whileSpinning(check())) && isFocused(),
  };
}
