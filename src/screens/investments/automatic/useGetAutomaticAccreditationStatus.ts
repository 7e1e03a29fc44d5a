import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

const NEVER_CHOSEN = 'NO_AA_INFORMATION';

/** Nothing for who never chose. */
export const askAutomaticAccreditation = (): Promise<boolean | undefined> =>
  DollarMepService.getAutomaticAccreditationStatus().catch((error) => {
    if (ServiceError.from(error).code !== NEVER_CHOSEN) throw error;
    return undefined;
  });

/** Asks whether dollars reach the account by themselves, and has who never chose be asked. */
export function useGetAutomaticAccreditationStatus(askCustomer: () => void): void {
  useAnswer({
    about: 'automatic accreditation',
    ask: askAutomaticAccreditation,
    keep(payload) {
      if (payload !== undefined) AppActions.setDollarMEPAutomaticAccreditation({ payload });
    },
    onFirst(isOn) {
      if (isOn === undefined) askCustomer();
    },
  });
}
