import { AppActions } from './appSlice';
import type { ErrorModalState } from './errorModals';

/** The error sheet with words of its own; what is left out takes the usual ones. */
export const showErrorSheet = (words: Omit<ErrorModalState, 'show'>): void => {
  AppActions.showError({ errorModal: { show: true, ...words } });
};
