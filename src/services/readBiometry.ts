import { biometricUserNameKey } from '@/constants/storageKeys';
import { isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

export type Biometry = 'face' | 'fingerprint';

/** Which biometry this phone offers, and which customer logs in with it. */
export async function readBiometry() {
  const [userName, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  const kind: Biometry = type === 'FaceID' ? 'face' : 'fingerprint';
  return {
    /** `undefined` on a phone that has neither. */
    biometry: available ? kind : undefined,
    /** The user name of the customer who logs in with biometry; `undefined` until somebody has set it up. */
    owner: (hasKeys && userName) || undefined,
  };
}
