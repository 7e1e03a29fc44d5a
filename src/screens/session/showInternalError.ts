import { INTERNAL_ERROR_MODAL_SHOWED_COUNT } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { exitApp } from '@/platform/exitApp';
import * as storage from '@/platform/storage';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';

/** The count of failed checks from which the notice says that the problem has been reported. */
const REPORTED_FROM = 3;

/** Says that the version check failed through a fault of the bank. Closing the notice closes the app. */
export async function showInternalError(): Promise<void> {
  const shown = Number(await storage.getItem(INTERNAL_ERROR_MODAL_SHOWED_COUNT).catch(() => null));
  const isReported = shown === REPORTED_FROM;
  showErrorSheet({
    title: getText(isReported ? 'errorReported.title' : 'errorLoggingIn.title'),
    subtitle: getText(isReported ? 'errorReported.subtitle' : 'errorLoggingIn.subtitle'),
    onPressButton: exitApp,
  });
  if (!isReported) await storage.setItem(INTERNAL_ERROR_MODAL_SHOWED_COUNT, String(shown + 1)).catch(noop);
}
