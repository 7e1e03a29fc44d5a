import { biometricUserNameKey } from '@/constants/storageKeys';
import { isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

export type Biometry = 'face' | 'fingerprint';

/** With what the customer can log in here in place of a password: nothing until they have set it up. */
export async function findBiometry(): Promise<Biometry | undefined> {
  const [userName, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  if (!userName || !available || !hasKeys) return undefined;
  return type === 'FaceID' ? 'face' : 'fingerprint';
}
