import { AppActions } from './appSlice';

/** Covers every screen until the work has ended, well or not. */
export function whileSpinning<Result>(work: Promise<Result>): Promise<Result> {
  AppActions.showSpinner({ spinnerModal: { show: true } });
  return work.finally(() => AppActions.showSpinner({ spinnerModal: { show: false } }));
}
