import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { createKeys } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { AuthService } from './AuthService';
import { forgetBiometry } from './forgetBiometry';
import { readBiometry } from './readBiometry';

/** Logging in with finger or face, for the customer who is in. */
export async function readBiometricLogin() {
  const { biometry, owner } = await readBiometry();
  return { biometry, active: owner === SessionStore.user.username };
}

/** Here first: what the phone has forgotten opens nothing, whatever becomes of the call. */
export async function turnOffBiometricLogin(): Promise<void> {
  await forgetBiometry();
  if (await AuthService.checkBioKeys()) await AuthService.deleteBioPublicKey();
}

/** The phone keeps one pair of keys, so whoever used it before logs in with a password from now on. */
export async function turnOnBiometricLogin(): Promise<void> {
  await forgetBiometry();
  const { publicKey } = await createKeys(getText('twoFA.modalTitle'));
  await AuthService.saveBioPublicKey(publicKey);
  await storage.setItem(biometricUserNameKey, SessionStore.user.username);
}
