import { biometricUserNameKey } from '@/constants/storageKeys';
import { isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

export type Biometry = 'face' | 'fingerprint';

/** Returns the biometry that this phone offers, and the customer who logs in with it. */
export async function readBiometry() {
  const [userName, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  const kind: Biometry = type === 'FaceID' ? 'face' : 'fingerprint';
  return {
    /** `undefined` if the phone has no sensor, or none that is set up. */
    biometry: available ? kind : undefined,
    /** The user name of the customer who logs in with biometry; `undefined` until somebody has set it up. */
    owner: (hasKeys && userName) || undefined,
  };
}
