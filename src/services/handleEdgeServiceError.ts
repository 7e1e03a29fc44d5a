import { CHAT_URL } from '@/constants/config';
import {
  ERROR_ABROAD,
  ERROR_MANY_TRIES,
  ERROR_NETWORK,
  ERROR_REJECTED_DEVICE,
  ERROR_SERVER_COMUNICATION,
  ERROR_TRY_LATER,
} from '@/constants/edgeErrors';
import { getText } from '@/i18n/getText';
import { exitApp } from '@/platform/exitApp';
import { openUrl } from '@/platform/open';
import { AppActions } from '@/store/appSlice';
import type { ErrorModalState } from '@/store/errorModals';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';

import { ServiceError } from './http/ServiceError';

/** The code on the error page of the service in front of the bank, as in "Error code 1020"; else the HTTP status. */
function codeOf({ raw, status }: ServiceError): string {
  const label = /<span\s+class="code-label">(.*?)<\/span>/s.exec(typeof raw === 'string' ? raw : '')?.[1];
  const code = label?.split(' ')[2] ?? '';
  return /^\d+$/.test(code) ? code : String(status ?? '');
}

function sheetOf(code: string): Omit<ErrorModalState, 'show'> | undefined {
  if (ERROR_SERVER_COMUNICATION.includes(code)) {
    return {
      title: getText('errorServerComunication.title'),
      subtitle: getText('errorServerComunication.subtitle'),
      onPressButton: exitApp,
    };
  }
  if (ERROR_ABROAD.includes(code)) {
    return {
      title: getText('errorAbroad.title'),
      subtitle: getText('errorAbroad.subtitle'),
      linkText: { text: getText('errorAbroad.textLink'), onPress: () => void openUrl(CHAT_URL) },
      onPressButton: exitApp,
    };
  }
  if (ERROR_NETWORK.includes(code)) {
    return {
      title: getText('errorNetwork.title'),
      subtitle: getText('errorNetwork.subtitle'),
      onPressButton: noop,
    };
  }
  if (ERROR_REJECTED_DEVICE.includes(code)) {
    return {
      title: getText('errorRejectedDevice.title'),
      subtitle: getText('errorRejectedDevice.subtitle'),
      onPressButton: exitApp,
    };
  }
  if (ERROR_MANY_TRIES.includes(code)) {
    return {
      title: getText('errorManyTries.title'),
      subtitle: getText('errorManyTries.subtitle'),
      onPressButton: exitApp,
    };
  }
  if (ERROR_TRY_LATER.includes(code)) {
    return { title: getText('errorTryLater.title'), onPressButton: exitApp };
  }
  return undefined;
}

/**
 * Shows the customer why a call before the login failed: a failure of the bank, or a refusal by the service in front of
 * it. Returns 1 when it knows no text for the error, so that the caller can show one.
 */
export function handleEdgeServiceError(error: unknown): 1 | undefined {
  const sheet = sheetOf(codeOf(ServiceError.from(error)));
  if (!sheet) return 1;
  showErrorSheet(sheet);
  AppActions.hideVideoLoader(); // the login's video lies over everything
  return undefined;
}
