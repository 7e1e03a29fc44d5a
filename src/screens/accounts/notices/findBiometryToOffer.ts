import { OnboardingService } from '@/services/OnboardingService';
import { type Biometry, readBiometry } from '@/services/readBiometry';

/** Returns the biometry to suggest: available, not set up yet, and due for a reminder. */
export async function findBiometryToOffer(): Promise<Biometry | undefined> {
  const { biometry, owner } = await readBiometry();
  if (!biometry || owner) return undefined;
  return (await OnboardingService.showBiometrySetupReminder()) ? biometry : undefined;
}
