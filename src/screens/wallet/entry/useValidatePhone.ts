import { ServiceError } from '@/services/http/ServiceError';
import { ModoService } from '@/services/ModoService';
import type { ModoPhoneRefresh, ModoPhoneValidation } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import { useLoading } from '@/utils/useLoading';

/** Sends the code. Returns whether it was right; `undefined` if the wallet's answer got lost. */
async function validate(proof: ModoPhoneValidation): Promise<boolean | undefined> {
  try {
    AppActions.setModoUserData({ modoUserData: await ModoService.validatePhone(proof) });
    AppActions.setOBModoSuccess({ obModoSuccess: true });
    return true;
  } catch (error) {
    return ServiceError.from(error).isUnclear ? undefined : false;
  }
}

const refresh = (proof: ModoPhoneRefresh): Promise<boolean> =>
  ModoService.refreshPhoneToken(proof).then(
    () => true,
    () => false,
  );

/** Validates the phone by a code, or requests a new code. */
export function useValidatePhone() {
  const { loading, waitFor } = useLoading();

  return {
    loading,
    validatePhone: (proof: ModoPhoneValidation) => waitFor(validate(proof)),
    refreshToken: (proof: ModoPhoneRefresh) => waitFor(refresh(proof)),
  };
}
