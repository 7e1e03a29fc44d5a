import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { createKeys, deleteKeys, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import { readBiometry } from '@/services/readBiometry';
import SessionStore from '@/store/SessionStore';

/** Logging in with finger or face, for the customer who is in. */
export async function readBiometricLogin() {
  const { biometry, owner } = await readBiometry();
  return { biometry, active: owner === SessionStore.user.username };
}

export async function turnOffBiometricLogin(): Promise<void> {
  if (await AuthService.checkBioKeys()) await AuthService.deleteBioPublicKey();
  if (await keysExist()) await deleteKeys();
  await storage.setItem(biometricUserNameKey, '');
}

/** The phone keeps one pair of keys, so whoever used it before logs in with a password from now on. */
export async function turnOnBiometricLogin(): Promise<void> {
  const { publicKey } = await createKeys(getText('twoFA.modalTitle'));
  await AuthService.saveBioPublicKey(publicKey);
  await storage.setItem(biometricUserNameKey, SessionStore.user.username);
}
