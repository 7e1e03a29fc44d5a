import { useNavigation } from '@react-navigation/native';

import { useValidatedPhone } from '@/components/security/useValidatedPhone';
import { FlowTypes } from '@/constants/FlowTypes';
import { isOffered } from '@/services/flowStatus/isOffered';
import { whileSpinning } from '@/store/whileSpinning';

/** Returns the check to make before the official currency exchange opens. */
export function useExchangeGate() {
  const { isFocused } = useNavigation();
  const phone = useValidatedPhone();
  const check = async () =>
    (await isOffered(FlowTypes.COIN_TRANSACTIONS)) && (await phone.ensureValidatedPhone());
  return {
    ...phone,
    /** Whether to open the exchange. If not, the customer is told why, or asked to validate their phone number. */
    canExchange: async () => (await whileSpinning(check())) && isFocused(),
  };
}
