import { biometricUserNameKey } from '@/constants/storageKeys';
import { isSensorAvailable, keysExist } from '@/platform/biometrics';
import * as storage from '@/platform/storage';
import { OnboardingService } from '@/services/OnboardingService';

export type Biometry = 'face' | 'fingerprint';

/** With what the customer could log in, while they haven't set it up and it is time to say so. */
export async function findBiometryToOffer(): Promise<Biometry | undefined> {
  const [userName, { available, type }, hasKeys] = await Promise.all([
    storage.getItem(biometricUserNameKey),
    isSensorAvailable(),
    keysExist(),
  ]);
  if (!available || (userName && hasKeys)) return undefined;
  if (!(await OnboardingService.showBiometrySetupReminder())) return undefined;
  return type === 'FaceID' ? 'face' : 'fingerprint';
}
