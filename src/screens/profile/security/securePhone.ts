import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { Events } from '@/constants/Events';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { AppActions } from '@/store/appSlice';
import { navigationRef } from '@/utils/navigationRef';
import { timeout } from '@/utils/wait';

const showError = (subtitle: string) => void AppActions.showError({ errorModal: { show: true, subtitle } });

function showDone(navigation: AnyNavigation, outcome: NewDoneScreenParams): void {
  const params: NewDoneScreenParams = {
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    title: getText('moreInformation.securePhoneScreen.secureTitle'),
    onFinish: () => resetTo(navigationRef, [{ name: 'HomeStack' }]),
    ...outcome,
  };
  resetTo(navigation, [{ name: 'NewDoneScreen', params }]);
}

/** Registers this phone with a code by e-mail: its operations ask for none from then on. */
export async function markPhoneSecure(
  navigation: AnyNavigation,
  getToken: SecondFactorModalHandle['getToken'],
): Promise<void> {
  Analytics.track(Events.TELEFONO_MARCADO_SEGURO);
  const secondFactor = await getToken();
  if (!secondFactor) return;
  try {
    await SecurePhoneService.makePhoneSecure(secondFactor.token);
  } catch (error) {
    if (ServiceError.from(error).code === WRONG_CODE)
      return showError(getText('moreInformation.invalidCode'));
    await timeout(500); // the page of the code leaves first
    return showError(getText('moreInformation.securePhoneScreen.secureError'));
  }
  showDone(navigation, {
    didi: 'securePhone',
    subtitle: getText('moreInformation.securePhoneScreen.secureSubtitle'),
    footerTitle: getText('moreInformation.securePhoneScreen.footerSecureTitle'),
    footerSubtitle: getText('moreInformation.securePhoneScreen.footerSecureSubtitle'),
  });
}

export async function unmarkPhone(navigation: AnyNavigation): Promise<void> {
  try {
    await SecurePhoneService.unsecure();
  } catch {
    await timeout(500);
    return showError(getText('moreInformation.securePhoneScreen.unsecureError'));
  }
  showDone(navigation, {
    didi: 'unsecurePhone',
    subtitle: getText('moreInformation.securePhoneScreen.unsecureSubtitle'),
    footerTitle: getText('moreInformation.securePhoneScreen.footerUnsecureTitle'),
    footerSubtitle: getText('moreInformation.securePhoneScreen.footerUnsecureSubtitle'),
  });
}
