import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { ServiceError } from '@/services/http/ServiceError';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { showErrorSheet } from '@/store/showErrorSheet';

import { findSavedNumber } from '../findSavedNumber';
import { isContactChanged } from './isContactChanged';

/** Returns a function that changes a saved number, and shows an error if that fails. */
export const editOnce = ({ phoneNumber: currentPhoneNumber }: PhoneTopUpContact, onAccepted: () => void) =>
  changeOnce({
    send: ({ phoneNumber: newPhoneNumber, ...edited }: PhoneTopUpContact) =>
      TelephonyRefillService.editContact({ currentPhoneNumber, newPhoneNumber, ...edited }),
    async isDone(edited) {
      const saved = await findSavedNumber(edited.phoneNumber);
      return saved !== undefined && !isContactChanged(saved, edited);
    },
    onRefused(error) {
      showErrorSheet({ subtitle: ServiceError.from(error).message });
    },
    onAccepted,
    place: getText('chargePhone.chargesLabel'),
  });
