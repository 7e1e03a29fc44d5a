import { useState } from 'react';

import { ModoService } from '@/services/ModoService';
import type { ModoPhoneRefresh, ModoPhoneValidation } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';

/** Whether the code was right. */
async function validate(proof: ModoPhoneValidation): Promise<boolean> {
  const modoUserData = await ModoService.validatePhone(proof).catch(() => undefined);
  AppActions.setModoUserData({ modoUserData });
  if (modoUserData) AppActions.setOBModoSuccess({ obModoSuccess: true });
  return Boolean(modoUserData);
}

const refresh = (proof: ModoPhoneRefresh): Promise<boolean> =>
  ModoService.refreshPhoneToken(proof).then(
    () => true,
    () => false,
  );

/** Proves the phone that the wallet knows. Both calls tell whether it went well. */
export function useValidatePhone() {
  const [loading, setLoading] = useState(false);

  async function covered(call: Promise<boolean>): Promise<boolean> {
    setLoading(true);
    const isGood = await call;
    setLoading(false);
    return isGood;
  }
  return {
    loading,
    validatePhone: (proof: ModoPhoneValidation) => covered(validate(proof)),
    refreshToken: (proof: ModoPhoneRefresh) => covered(refresh(proof)),
  };
}
