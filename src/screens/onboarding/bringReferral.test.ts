import { referralCodeKey } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { OnboardingService } from '@/services/OnboardingService';
import { PATIENCE_MS } from '@/utils/inTime';
import { noop } from '@/utils/noop';

import { bringReferral } from './bringReferral';

jest.mock('./start/checkReferralCode', () => ({ checkInvitation: async () => undefined }));

test('an opening waits only a while for the bank to save a referral code, and sends a saved one no second time', async () => {
  jest.useFakeTimers();
  await storage.setItem(referralCodeKey, 'ABC123');
  let answer = noop;
  const save = jest.spyOn(OnboardingService, 'saveReferralCode').mockReturnValue(
    new Promise<void>((resolve) => {
      answer = resolve;
    }),
  );
  const failed = expect(bringReferral()).rejects.toThrow('No answer in time');
  await jest.advanceTimersByTimeAsync(PATIENCE_MS);
  await failed;
  answer();
  await jest.advanceTimersByTimeAsync(0);
  await bringReferral();
  expect(save).toHaveBeenCalledTimes(1);
});
