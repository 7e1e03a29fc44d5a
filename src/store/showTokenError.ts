import { getText } from '@/i18n/getText';
import { AppActions } from '@/store/appSlice';

/** Shows the error sheet for a wrong code of the second factor. */
export function showTokenError(): void {
  const [title, subtitle] = [getText('tokenError'), getText('information')];
  AppActions.showError({ errorModal: { show: true, title, subtitle } });
}
