import { AppActions } from './appSlice';
import type { ErrorModalState } from './errorModals';

/** Shows the error sheet with the given texts. Absent ones have defaults. */
export const showErrorSheet = (words: Omit<ErrorModalState, 'show'>): void => {
  AppActions.showError({ errorModal: { show: true, ...words } });
};
