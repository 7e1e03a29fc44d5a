import { referralCodeKey, referralSuccessBody, referralSuccessTitle } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { noop } from '@/utils/noop';

export type CodeState = { kind: 'empty' | 'success' | 'refused'; label: string };

/** Returns the state of the referral code on this phone. An accepted code counts for every later opening, too. */
export async function restoreReferral(): Promise<CodeState> {
  const label = await storage.getItem(referralSuccessTitle).catch(noop);
  return label ? { kind: 'success', label } : { kind: 'empty', label: getText('referrals.labelInput') };
}

/** Has the bank check a referral code. An accepted one is stored, with the texts about its gift. */
export async function checkReferralCode(code: string): Promise<CodeState & { isUnknown?: boolean }> {
  try {
    const { successText, benefitText } = await OnboardingService.validationCode(code);
    void storage.setItem(referralSuccessTitle, successText).catch(noop);
    void storage.setItem(referralCodeKey, code).catch(noop);
    await storage.setItem(referralSuccessBody, benefitText);
    return { kind: 'success', label: successText };
  } catch (error) {
    const isUnknown = ServiceError.from(error).status === 404;
    return {
      kind: 'refused',
      label: getText(isUnknown ? 'referrals.invalid' : 'referrals.error'),
      isUnknown,
    };
  }
}
