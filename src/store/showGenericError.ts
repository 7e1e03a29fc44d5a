import { AppActions } from './appSlice';

/** Shows the error sheet with its default texts. */
export function showGenericError(): void {
  AppActions.showError({ errorModal: { show: true } });
}
