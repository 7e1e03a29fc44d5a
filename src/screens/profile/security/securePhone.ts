import { modalsGone } from '@/components/modals/openModals';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { Events } from '@/constants/Events';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { staying } from '@/store/ordersOnTheWay';
import { showErrorSheet } from '@/store/showErrorSheet';

const showError = (subtitle: string) => void showErrorSheet({ subtitle });

const showDone = (navigation: AnyNavigation, outcome: NewDoneScreenParams) =>
  showNewDoneScreen(navigation, {
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    title: getText('moreInformation.securePhoneScreen.secureTitle'),
    ...outcome,
  });

/** Registers this phone as secure, after a code by e-mail. From then on, operations on it need no code. */
export async function markPhoneSecure(
  navigation: AnyNavigation,
  getToken: SecondFactorModalHandle['getToken'],
): Promise<void> {
  Analytics.track(Events.TELEFONO_MARCADO_SEGURO);
  const secondFactor = await getToken();
  if (!secondFactor) return;
  try {
    await staying(SecurePhoneService.makePhoneSecure(secondFactor.token));
  } catch (error) {
    await modalsGone();
    const isWrong = ServiceError.from(error).code === WRONG_CODE;
    return showError(
      getText(isWrong ? 'moreInformation.invalidCode' : 'moreInformation.securePhoneScreen.secureError'),
    );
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
    await staying(SecurePhoneService.unsecure());
  } catch {
    return showError(getText('moreInformation.securePhoneScreen.unsecureError'));
  }
  showDone(navigation, {
    didi: 'unsecurePhone',
    subtitle: getText('moreInformation.securePhoneScreen.unsecureSubtitle'),
    footerTitle: getText('moreInformation.securePhoneScreen.footerUnsecureTitle'),
    footerSubtitle: getText('moreInformation.securePhoneScreen.footerUnsecureSubtitle'),
  });
}
