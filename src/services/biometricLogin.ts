import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { createKeys } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

import { AuthService } from './AuthService';
import { forgetBiometry } from './forgetBiometry';
import { readBiometry } from './readBiometry';

/** Returns the biometry that this phone offers, and whether the logged-in customer logs in with it. */
export async function readBiometricLogin() {
  const { biometry, owner } = await readBiometry();
  return { biometry, active: owner === SessionStore.user.username };
}

/** Deletes the phone's key first: without it nobody gets in, even if the call to the bank fails. */
export async function turnOffBiometricLogin(): Promise<void> {
  await forgetBiometry();
  if (await AuthService.checkBioKeys()) await AuthService.deleteBioPublicKey();
}

/** Replaces the phone's only key pair: a customer who used it before has to log in with a password again. */
export async function turnOnBiometricLogin(): Promise<void> {
  await forgetBiometry();
  const { publicKey } = await createKeys(getText('twoFA.modalTitle'));
  await AuthService.saveBioPublicKey(publicKey);
  await storage.setItem(biometricUserNameKey, SessionStore.user.username);
}
