import { ModoService } from '@/services/ModoService';
import type { ModoPhoneRefresh, ModoPhoneValidation } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import { useLoading } from '@/utils/useLoading';

/** Sends the code. Returns whether it was right. */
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

/** Validates the phone by a code, or requests a new code. Both return whether it worked. */
export function useValidatePhone() {
  const { loading, waitFor } = useLoading();

  return {
    loading,
    validatePhone: (proof: ModoPhoneValidation) => waitFor(validate(proof)),
    refreshToken: (proof: ModoPhoneRefresh) => waitFor(refresh(proof)),
  };
}
