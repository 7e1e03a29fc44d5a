import { hasModals, modalsGone } from '@/components/modals/openModals';
import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';
import { whileHere } from '@/utils/whileHere';

const NEVER_CHOSEN = 'NO_AA_INFORMATION';

/** Loads whether automatic accreditation is on. Returns `undefined` if the customer has never chosen. */
export const askAutomaticAccreditation = (): Promise<boolean | undefined> =>
  DollarMepService.getAutomaticAccreditationStatus().catch((error) => {
    if (ServiceError.from(error).code !== NEVER_CHOSEN) throw error;
    return undefined;
  });

/**
 * Loads whether bought dollars are credited to the account automatically. Calls `askCustomer` if the customer has never
 * chosen; until then the default is off. A late answer doesn't interrupt customers who have opened a sheet meanwhile:
 * the question comes on their next visit.
 */
export function useGetAutomaticAccreditationStatus(askCustomer: () => void = noop) {
  async function askUnlessBusy() {
    await whileHere(modalsGone());
    if (!hasModals()) askCustomer();
  }
  return useAnswer({
    isOptional: true,
    ask: askAutomaticAccreditation,
    keep: (payload = false) => AppActions.setDollarMEPAutomaticAccreditation({ payload }),
    onFirst(isOn) {
      if (isOn === undefined) void askUnlessBusy();
    },
  });
}
