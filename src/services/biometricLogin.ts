import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { createKeys } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { AuthService } from './AuthService';
import { forgetBiometry } from './forgetBiometry';
import { readBiometry } from './readBiometry';

/** Which biometry this phone offers, and whether the logged-in customer has turned it on for the login. */
export async function readBiometricLogin() {
  const { biometry, owner } = await readBiometry();
  return { biometry, active: owner === SessionStore.user.username };
}

/** Deletes the phone's key first: without it nobody gets in, even if the call to the bank fails. */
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
