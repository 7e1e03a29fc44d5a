import { useState } from 'react';

import { phoneToValidate } from '@/services/phoneToValidate';
import type { UserPhone } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { currentPage } from '@/utils/currentPage';
import { briefly } from '@/utils/openCalls';

/** Checks whether the customer's phone is validated, and asks for its validation if not. */
export function useValidatedPhone() {
  const [userPhone, setUserPhone] = useState<UserPhone>();

  return {
    /** Props of the `PhoneValidator`. */
    question: { visible: userPhone !== undefined, userPhone, onClose: () => setUserPhone(undefined) },

    async ensureValidatedPhone(): Promise<boolean> {
      const asked = currentPage();
      try {
        const phone = await briefly(phoneToValidate);
        if (!phone) return true;
        setUserPhone(currentPage() === asked ? phone : undefined);
      } catch {
        if (currentPage() === asked) showGenericError();
      }
      return false;
    },
  };
}
