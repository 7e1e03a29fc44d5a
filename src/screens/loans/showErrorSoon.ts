import { AppActions } from '@/store/appSlice';
import { timeout } from '@/utils/wait';

/** The usual error sheet, once whatever covers the page has left. */
export async function showErrorSoon(): Promise<void> {
  await timeout(500);
  AppActions.showError({ errorModal: { show: true } });
}
