import { changeSender } from '@/services/changeSender';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';

import { findSavedNumber } from '../findSavedNumber';

export const TELEPHONY_ALREADY_EXIST = 'TELEPHONY_ALREADY_EXIST';

/** Returns a function that saves the phone number of one confirmation. */
export const contactSaver = () =>
  changeSender<PhoneTopUpContact>({
    send: TelephonyRefillService.createContact,
    async isDone({ phoneNumber, provider }) {
      const saved = await findSavedNumber(phoneNumber);
      return saved?.provider === provider;
    },
  });
