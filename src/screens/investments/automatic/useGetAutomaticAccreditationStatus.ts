import { useEffect, useEffectEvent } from 'react';

import { DollarMepService } from '@/services/DollarMepService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';

const NEVER_CHOSEN = 'NO_AA_INFORMATION';

/** Asks whether dollars reach the account by themselves, and has who never chose be asked. */
export function useGetAutomaticAccreditationStatus(askCustomer: () => void): void {
  const ask = useEffectEvent(async () => {
    try {
      const payload = await DollarMepService.getAutomaticAccreditationStatus();
      AppActions.setDollarMEPAutomaticAccreditation({ payload });
    } catch (error) {
      if (ServiceError.from(error).code === NEVER_CHOSEN) askCustomer(); // else the last known state stays
    }
  });
  useEffect(() => void ask(), []);
}
