import { ServiceError } from '@/services/http/ServiceError';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';

export const TELEPHONY_ALREADY_EXIST = 'TELEPHONY_ALREADY_EXIST';

/** Saves the number of one confirmation, unless it is among the customer's own. */
export function contactSaver() {
  let mayBeSaved = false;

  return async function save(contact: PhoneTopUpContact): Promise<void> {
    const saved = storeHolder.current?.getState().app.servicePhoneContacts ?? [];
    if (saved.some(({ phoneNumber }) => phoneNumber === contact.phoneNumber)) return;
    try {
      await TelephonyRefillService.createContact(contact);
    } catch (error) {
      const { code } = ServiceError.from(error);
      const wasSavedBefore = mayBeSaved && code === TELEPHONY_ALREADY_EXIST;
      mayBeSaved ||= !code; // without a word of the bank's, perhaps only its answer got lost
      if (!wasSavedBefore) throw error;
    }
    AppActions.setServicePhoneContacts({ servicePhoneContacts: [...saved, contact] });
  };
}
