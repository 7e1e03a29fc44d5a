import { ModoService } from '@/services/ModoService';
import type { ModoUser } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';

/** Signs in to the wallet. Returns `undefined` when that fails. */
export async function signIn(): Promise<ModoUser | undefined> {
  try {
    const user = await ModoService.getUser();
    // Until the phone is validated, the customer hasn't joined the wallet.
    if (!user.verification_id) AppActions.setOBModoSuccess({ obModoSuccess: true });
    return user;
  } catch {
    return undefined; // the caller shows the error, if the customer still waits
  }
}
