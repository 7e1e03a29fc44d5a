import { OnboardingUserData } from '@/constants/storageKeys';
import type { AnyNavigation } from '@/navigation/resetTo';
import { engagement } from '@/platform/engagement';
import * as storage from '@/platform/storage';
import { clearOnboardingCache } from '@/services/clearOnboardingCache';
import { noop } from '@/utils/noop';

import { showResolution } from './showResolution';

async function introduce(): Promise<void> {
  const { FULLNAME, DNI_NUMBER, EMAIL } = OnboardingUserData;
  const [Name, Identity, Email] = await Promise.all(
    [FULLNAME, DNI_NUMBER, EMAIL].map(async (key) => (await storage.getItem(key)) ?? ''),
  );
  engagement.userLogin({ Identity: Identity ?? '', Name: Name ?? '', Email: Email ?? '' });
}

/** Ends an opening that the bank's staff still has to review. */
export async function endInReview(navigation: AnyNavigation): Promise<void> {
  await introduce().catch(noop);
  await clearOnboardingCache();
  showResolution(navigation, 'manual');
}
