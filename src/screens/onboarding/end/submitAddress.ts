import { StackActions } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { ScreenKey } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { Themes } from '@/navigation/done/Themes';
import type { AnyNavigation } from '@/navigation/resetTo';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import { clearOnboardingCache } from '@/services/clearOnboardingCache';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import type { PersonalDetails } from '@/services/OnboardingService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';

import { bringReferral } from '../bringReferral';
import { showResolution } from './showResolution';

const REVIEWED = ['CHECK_SUBJECT_OBLIGED', 'CHECK_SPECIAL_CONDITIONS', 'CHECK_BLACKLIST'];

type Verdict = 'accepted' | 'younger' | 'manual' | 'timeout';

/** Has the bank check all data of the opening, and returns its decision. */
async function judge(): Promise<Verdict> {
  try {
    await OnboardingService.completeInfo();
    return 'accepted';
  } catch (error) {
    const { status, data } = ServiceError.from(error);
    if (status !== 422) return 'timeout';
    if (data.step === 'CHECK_AGE') return 'younger';
    return REVIEWED.includes(String(data.step)) ? 'manual' : 'timeout';
  }
}

/** Stores a notice that the bank's decision is unknown. The app itself never reads it. */
const noteTimeout = () =>
  storage.setItem(
    ScreenKey,
    JSON.stringify({
      screen: 'DoneScreen',
      options: {
        theme: Themes.LIGHT,
        image: 'error_cross',
        title: getText('OB.timeoutError.title'),
        subtitle: getText('OB.timeoutError.subtitle'),
        buttonText: getText('ok'),
        redirectScreen: [{ name: 'PreOBStepEnterEmailScreen' }],
      },
    }),
  );

/** Sends the address and the choices saved earlier, has the bank check the opening, and shows what comes next. */
export async function submitAddress(
  navigation: AnyNavigation,
  address: PersonalDetails['address'],
): Promise<void> {
  try {
    await bringReferral().catch(noop);
    const { maritalStatus, legalSituation } = await OnboardingService.getMaritalStatusAndLegalSituation();
    const email = (await OnboardingService.getEmail()) ?? '';
    await OnboardingService.addPersonalDetail({ civilStatus: maritalStatus, legalSituation, email, address });
  } catch {
    // Without an address the bank could approve an opening that then never becomes an account.
    return showErrorSheet({
      title: getText('OB.resolutions.generic.title'),
      subtitle: getText('OB.resolutions.generic.subtitle'),
    });
  }

  const verdict = await judge();
  if (verdict === 'accepted') {
    Analytics.track(Events.OB.OB_CONFIRM_ADDRESS);
    navigation.dispatch(StackActions.replace('OBStepCreateUserScreen'));
  } else {
    if (verdict === 'timeout') await noteTimeout().catch(noop);
    else await clearOnboardingCache();
    showResolution(navigation, verdict);
  }
}
