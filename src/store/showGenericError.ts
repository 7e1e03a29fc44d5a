import { AppActions } from './appSlice';

/** The error sheet with its usual words. */
export function showGenericError(): void {
  AppActions.showError({ errorModal: { show: true } });
}
