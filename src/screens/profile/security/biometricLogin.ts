import { biometricUserNameKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { createKeys, deleteKeys, isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import { AuthService } from '@/services/AuthService';
import SessionStore from '@/store/SessionStore';

export type Biometry = 'TouchID' | 'FaceID';

/** Logging in with finger or face, for the customer who is in. */
export type BiometricLogin = {
  /** Nothing on a phone that has neither. */
  biometry: Biometry | undefined;
  active: boolean;
};

export async function readBiometricLogin(): Promise<BiometricLogin> {
  const [owner, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  return {
    biometry: available ? (type === 'FaceID' ? 'FaceID' : 'TouchID') : undefined,
    active: hasKeys && owner === SessionStore.user.username,
  };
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
