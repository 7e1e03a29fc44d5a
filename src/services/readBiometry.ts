import { biometricUserNameKey } from '@/constants/storageKeys';
import { isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

export type Biometry = 'face' | 'fingerprint';

/** How this phone can recognise somebody in place of a password, and whom. */
export async function readBiometry() {
  const [userName, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  const kind: Biometry = type === 'FaceID' ? 'face' : 'fingerprint';
  return {
    /** Nothing on a phone that has neither. */
    biometry: available ? kind : undefined,
    /** Who logs in with it. Nobody until somebody has set it up. */
    owner: (hasKeys && userName) || undefined,
  };
}
