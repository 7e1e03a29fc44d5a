import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';

/** The bank didn't accept the code. Another try may go well. */
export function showTokenError(): void {
  const [title, subtitle] = [getText('tokenError'), getText('information')];
  AppActions.showError({ errorModal: { show: true, title, subtitle } });
}
