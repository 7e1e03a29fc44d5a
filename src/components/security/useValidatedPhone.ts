import { useState } from 'react';

import { phoneToValidate } from '@/services/phoneToValidate';
import type { UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { currentPage } from '@/utils/currentPage';
import { briefly } from '@/utils/openCalls';

/** Checks whether the customer's phone is validated, and asks for its validation if not. */
export function useValidatedPhone() {
  const [userPhone, setUserPhone] = useState<UserPhone>();
  const [visible, setVisible] = useState(false);

  return {
    /** Props of the `PhoneValidator`. */
    question: { visible, userPhone, onClose: () => setVisible(false) },

    async ensureValidatedPhone(): Promise<boolean> {
      const asked = currentPage();
      try {
        const phone = await briefly(phoneToValidate);
        if (!phone) return true;
        setUserPhone(phone);
        setVisible(currentPage() === asked);
      } catch {
        if (currentPage() === asked) showGenericError();
      }
      return false;
    },
  };
}
