import { ModoService } from '@/services/ModoService';
import type { ModoUser } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';

/** Who the wallet says the customer is; nothing when it doesn't say. */
export async function signIn(): Promise<ModoUser | undefined> {
  try {
    const user = await ModoService.getUser();
    // Until the phone is proved, nobody has joined.
    if (!user.verification_id) AppActions.setOBModoSuccess({ obModoSuccess: true });
    return user;
  } catch {
    AppActions.setModoUserData({ modoUserData: undefined }); // the caller tells
    return undefined;
  }
}
