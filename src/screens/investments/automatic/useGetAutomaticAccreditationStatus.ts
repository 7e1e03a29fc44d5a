import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

const NEVER_CHOSEN = 'NO_AA_INFORMATION';

/** Loads whether automatic accreditation is on. Returns `undefined` if the customer has never chosen. */
export const askAutomaticAccreditation = (): Promise<boolean | undefined> =>
  DollarMepService.getAutomaticAccreditationStatus().catch((error) => {
    if (ServiceError.from(error).code !== NEVER_CHOSEN) throw error;
    return undefined;
  });

/**
 * Loads whether bought dollars are credited to the account automatically. Calls `askCustomer` if the customer has never
 * chosen; until then the default is off.
 */
export function useGetAutomaticAccreditationStatus(askCustomer: () => void = noop) {
  return useAnswer({
    about: 'automatic accreditation',
    ask: askAutomaticAccreditation,
    keep: (payload = false) => AppActions.setDollarMEPAutomaticAccreditation({ payload }),
    onFirst(isOn) {
      if (isOn === undefined) askCustomer();
    },
  });
}
