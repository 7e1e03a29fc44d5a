import { changeSender } from '@/services/changeSender';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

import { findSavedNumber } from '../findSavedNumber';

export const TELEPHONY_ALREADY_EXIST = 'TELEPHONY_ALREADY_EXIST';

/** Returns a function that saves the phone number of one confirmation. */
export const contactSaver = () =>
  changeSender<PhoneTopUpContact>({
    send: TelephonyRefillService.createContact,
    isDone: async ({ phoneNumber }) => Boolean(await findSavedNumber(phoneNumber)),
  });
