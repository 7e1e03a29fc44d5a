import { biometricUserNameKey } from '@/constants/storageKeys';
import { deleteKeys } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

/** Turns off biometric login on this phone: everybody needs a password, until somebody sets it up again. */
export async function forgetBiometry(): Promise<void> {
  await storage.setItem(biometricUserNameKey, '');
  await deleteKeys();
}
