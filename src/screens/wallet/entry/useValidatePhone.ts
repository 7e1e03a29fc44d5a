import { ModoService } from '@/services/ModoService';
import type { ModoPhoneRefresh, ModoPhoneValidation } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import { useLoading } from '@/utils/useLoading';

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
  const { loading, waitFor } = useLoading();

  return {
    loading,
    validatePhone: (proof: ModoPhoneValidation) => waitFor(validate(proof)),
    refreshToken: (proof: ModoPhoneRefresh) => waitFor(refresh(proof)),
  };
}
