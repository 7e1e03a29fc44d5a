import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { DollarMepService } from '@/services/DollarMepService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { askAutomaticAccreditation } from './useGetAutomaticAccreditationStatus';

/** Turns automatic accreditation on and off. The switch only moves once the bank has agreed. */
export const setAutomaticAccreditationStatus = (payload: boolean): Promise<void> =>
  changeOnce({
    send: DollarMepService.setAutomaticAccreditationStatus,
    isDone: async (wanted: boolean) => (await askAutomaticAccreditation()) === wanted,
    onRefused: showGenericError,
    onAccepted: () => AppActions.setDollarMEPAutomaticAccreditation({ payload }),
    place: getText('dolarMep.dollarMep'),
  })(payload);
