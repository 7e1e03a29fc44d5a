import { FlowTypes } from '@/constants/FlowTypes';
import { referralCodeKey, referralSuccessBody, referralSuccessTitle } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { AppActions, storedApp } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { changeToAlphaNumeric } from '@/utils/texts';

export const CODE_LENGTH = 6;

export type CodeState = { kind: 'empty' | 'success' | 'refused'; label: string };

/** Leaves out the blanks or hyphens that a pasted code or a link may hold. */
export const cleanCode = (text = '') => changeToAlphaNumeric(text).slice(0, CODE_LENGTH);

/** The code that a friend's link has brought, until the bank has checked it or accepted another one. */
const invitation = () => cleanCode(storedApp().referralCode);
const forgetInvitation = () => AppActions.setReferralCode({ referralCode: undefined });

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
    forgetInvitation();
    await storage.setItem(referralSuccessBody, benefitText);
    return { kind: 'success', label: successText };
  } catch (error) {
    const isUnknown = ServiceError.from(error).status === 404;
    if (isUnknown && code === invitation()) forgetInvitation();
    return {
      kind: 'refused',
      label: getText(isUnknown ? 'referrals.invalid' : 'referrals.error'),
      isUnknown,
    };
  }
}

/** Has the bank check the code of a friend's link, if that has failed so far. Otherwise both would lose their gift. */
export async function checkInvitation(): Promise<void> {
  const code = invitation();
  if (code.length === CODE_LENGTH && !(await whyClosed(FlowTypes.REFERRALS))) await checkReferralCode(code);
}
