import { biometricUserNameKey } from '@/constants/storageKeys';
import { deleteKeys } from '@/platform/biometrics';
import * as storage from '@/platform/storage';

/** From now on everybody logs in here with a password, until somebody allows face or finger again. */
export async function forgetBiometry(): Promise<void> {
  await storage.setItem(biometricUserNameKey, '');
  await deleteKeys();
}
