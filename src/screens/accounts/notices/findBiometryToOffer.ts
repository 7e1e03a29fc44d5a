import { OnboardingService } from '@/services/OnboardingService';
import { type Biometry, readBiometry } from '@/services/readBiometry';

/** With what the customer could log in, while nobody has set it up and it is time to say so. */
export async function findBiometryToOffer(): Promise<Biometry | undefined> {
  const { biometry, owner } = await readBiometry();
  if (!biometry || owner) return undefined;
  return (await OnboardingService.showBiometrySetupReminder()) ? biometry : undefined;
}
