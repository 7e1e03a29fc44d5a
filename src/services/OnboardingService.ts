import { ONBOARDING_URL } from '@/constants/config';
import {
  BiometryModalDisplayDate,
  OnboardingStep,
  OnboardingStepDate,
  OnboardingToken,
} from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import type { UserPhone } from '@/store/appSlice';
import { dayjs } from '@/utils/dayjs';

import { HttpClient } from './http/HttpClient';

/** The address of the opening in progress, whose id may change between two calls. */
const processUrl = async (path: string): Promise<string> =>
  `${ONBOARDING_URL}api/v1/onboardings/${await storage.getItem(OnboardingToken)}${path}`;

/** The opening of an account. */
export const OnboardingService = {
  /** Where an interrupted opening goes on. The route and its moment are written together. */
  setLastOnboardingStep: (step: string): Promise<void> =>
    storage.setItems({ [OnboardingStep]: step, [OnboardingStepDate]: String(Date.now()) }),

  /** Fails when the number belongs to a customer or to another opening. */
  async verifyPhoneNumber({ countryCode, areaCode, number }: UserPhone): Promise<void> {
    const url = await processUrl('/phone/existence');
    await HttpClient.put(url, { countryCode, areaCode, phoneNumber: number }).execute();
  },

  /** Whether it is time to invite the customer to log in with face or finger. */
  async showBiometrySetupReminder(): Promise<boolean> {
    const days = await HttpClient.get(
      `${ONBOARDING_URL}api/v1/onboardings/biometric-setup-recurrence`,
    ).json<number>();
    const shownAt = await storage.getItem(BiometryModalDisplayDate);
    if (!shownAt) {
      await storage.setItem(BiometryModalDisplayDate, String(Date.now()));
      return true;
    }
    const isDue = dayjs().isAfter(dayjs(Number(shownAt)).add(days, 'day'));
    if (isDue) await storage.removeItem(BiometryModalDisplayDate);
    return isDue;
  },
};
