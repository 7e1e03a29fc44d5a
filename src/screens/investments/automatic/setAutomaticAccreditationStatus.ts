import { orderOnce } from '@/navigation/confirm/orderOnce';
import { carefulSender } from '@/services/carefulSender';
import { DollarMepService } from '@/services/DollarMepService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { askAutomaticAccreditation } from './useGetAutomaticAccreditationStatus';

/** Turns automatic accreditation on and off. The switch only moves once the bank has agreed. */
export const setAutomaticAccreditationStatus = (payload: boolean): Promise<void> =>
  orderOnce({
    send: carefulSender({
      send: DollarMepService.setAutomaticAccreditationStatus,
      list: async () => [await askAutomaticAccreditation()],
      nameOf: String,
      isSame: (known, wanted) => known === wanted,
      refusals: [],
    }),
    onRefused: showGenericError,
    onAccepted: () => AppActions.setDollarMEPAutomaticAccreditation({ payload }),
  })(payload);
