import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Events } from '@/constants/Events';
import { ScreenKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { Themes } from '@/navigation/done/Themes';
import ScreenNames from '@/navigation/ScreenNames';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import type { PersonalDetails } from '@/services/OnboardingService.types';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { clearOnboardingCache } from '../clearOnboardingCache';
import { sendStep } from '../sendStep';
import { showResolution } from './showResolution';

const REVIEWED = ['CHECK_SUBJECT_OBLIGED', 'CHECK_SPECIAL_CONDITIONS', 'CHECK_BLACKLIST'];

type Verdict = 'accepted' | 'incomplete' | 'younger' | 'manual' | 'timeout';

/** What the bank says to all that it was sent. After a failure on the way it is asked once more. */
async function judge(): Promise<Verdict> {
  const { onboarding } = SessionStore;
  try {
    await OnboardingService.completeInfo();
  } catch (error) {
    const { status, data } = ServiceError.from(error);
    if (status !== 422 || onboarding.isError) return 'timeout';
    if (data.step === 'CHECK_AGE') return 'younger';
    return REVIEWED.includes(String(data.step)) ? 'manual' : 'timeout';
  }
  if (!onboarding.isError) return 'accepted';
  onboarding.isError = false;
  return 'incomplete';
}

/** Notes on the phone how the opening broke off. */
const noteTimeout = () =>
  storage.setItem(
    ScreenKey,
    JSON.stringify({
      screen: ScreenNames.DoneScreen,
      options: {
        theme: Themes.LIGHT,
        image: 'error_cross',
        title: getText('OB.timeoutError.title'),
        subtitle: getText('OB.timeoutError.subtitle'),
        buttonText: getText('ok'),
        redirectScreen: [{ name: ScreenNames.RootStack.PreOBStepEnterEmailScreen }],
      },
    }),
  );

/** Sends the address, has the bank judge the whole opening, and leads on from there. */
export function useSubmitPersonalDetails() {
  const navigation = useNavigation();
  const [loading, setLoading] = useState(false);

  async function setPersonalDetails(details: PersonalDetails) {
    setLoading(true);
    await sendStep(() => OnboardingService.addPersonalDetail(details)); // the verdict tells of a failure
  }

  async function validatePersonalDetails() {
    const verdict = await judge();
    if (verdict === 'incomplete') {
      const title = getText('OB.resolutions.generic.title');
      const subtitle = getText('OB.resolutions.generic.subtitle');
      AppActions.showError({ errorModal: { show: true, title, subtitle } });
      return setLoading(false);
    }
    if (verdict === 'accepted') {
      Analytics.track(Events.OB.OB_CONFIRM_ADDRESS);
      return navigation.dispatch(StackActions.replace(ScreenNames.OB.OBStepCreateUserScreen));
    }
    if (verdict === 'timeout') await noteTimeout().catch(noop);
    else await clearOnboardingCache();
    showResolution(navigation, verdict);
  }

  return { loading, setPersonalDetails, validatePersonalDetails };
}
