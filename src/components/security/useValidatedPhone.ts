import { useState } from 'react';

import { phoneToValidate } from '@/services/phoneToValidate';
import type { UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

/** Checks whether the customer's phone is validated, and asks for its validation if not. */
export function useValidatedPhone() {
  const [userPhone, setUserPhone] = useState<UserPhone>();
  const [visible, setVisible] = useState(false);

  return {
    /** Props of the `PhoneValidator`. */
    question: { visible, userPhone, onClose: () => setVisible(false) },

    async ensureValidatedPhone(): Promise<boolean> {
      try {
        const phone = await phoneToValidate();
        if (!phone) return true;
        setUserPhone(phone);
        setVisible(true);
      } catch {
        showGenericError();
      }
      return false;
    },
  };
}
