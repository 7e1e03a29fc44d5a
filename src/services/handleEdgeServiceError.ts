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

type Failure =
  'errorServerComunication' | 'errorAbroad' | 'errorNetwork' | 'errorRejectedDevice' | 'errorManyTries';

const sheet = (failure: Failure, onPressButton = exitApp) => ({
  title: getText(`${failure}.title`),
  subtitle: getText(`${failure}.subtitle`),
  onPressButton,
});

function sheetOf(code: string): Omit<ErrorModalState, 'show'> | undefined {
  if (ERROR_SERVER_COMUNICATION.includes(code)) return sheet('errorServerComunication');
  if (ERROR_ABROAD.includes(code)) {
    const linkText = { text: getText('errorAbroad.textLink'), onPress: () => void openUrl(CHAT_URL) };
    return { ...sheet('errorAbroad'), linkText };
  }
  if (ERROR_NETWORK.includes(code)) return sheet('errorNetwork', noop);
  if (ERROR_REJECTED_DEVICE.includes(code)) return sheet('errorRejectedDevice');
  if (ERROR_MANY_TRIES.includes(code)) return sheet('errorManyTries');
  if (ERROR_TRY_LATER.includes(code))
    return { title: getText('errorTryLater.title'), onPressButton: exitApp };
  return undefined;
}

/**
 * Shows the customer why a call before the login failed: a failure of the bank, or a refusal by the service in front of
 * it. Returns 1 when it knows no text for the error, so that the caller can show one.
 */
export function handleEdgeServiceError(error: unknown): 1 | undefined {
  const shown = sheetOf(codeOf(ServiceError.from(error)));
  if (!shown) return 1;
  showErrorSheet(shown);
  AppActions.hideVideoLoader(); // the login's video lies over everything
  return undefined;
}
