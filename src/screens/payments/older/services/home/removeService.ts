import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';

import { findSavedService } from '../findSavedService';

/** Removes a saved service, and shows an error if that fails. */
export const removeService = (service: ServiceDebt): Promise<void> =>
  changeOnce({
    send: PaymentService.removeService,
    isDone: async (removed: ServiceDebt) => !(await findSavedService(removed)),
    onRefused: showGenericError,
    onAccepted: noop, // no message, because the service disappears from the list
    place: getText('payments.addedServices'),
  })(service);
