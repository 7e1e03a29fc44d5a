import { referralCodeKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { OnboardingService } from '@/services/OnboardingService';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';

import { checkInvitation } from './start/checkReferralCode';

/** The last referral code that the bank has accepted, preceded by the id of its opening. */
let known = '';

/**
 * Sends the code of the friend who invited the applicant, unless the bank has it already. Called whenever an opening
 * is resumed: the code may have been typed late, and a failed call must not cost anybody the gift. Fails if the bank takes
 * too long, so that the opening goes on; the code may still arrive.
 */
export async function bringReferral(): Promise<void> {
  await inTime(checkInvitation()).catch(noop);
  const code = await storage.getItem(referralCodeKey);
  const brought = `${await OnboardingService.getOnboardingToken()} ${code}`;
  if (!code || brought === known) return;
  const saving = OnboardingService.saveReferralCode(code).then(() => {
    known = brought;
  });
  await inTime(saving);
}
