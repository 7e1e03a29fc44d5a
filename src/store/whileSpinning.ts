import { AppActions } from './appSlice';

/** Covers the app with a loader until the promise settles, and returns its result. */
export function whileSpinning<Result>(work: Promise<Result>): Promise<Result> {
  AppActions.showSpinner({ spinnerModal: { show: true } });
  return work.finally(() => AppActions.showSpinner({ spinnerModal: { show: false } }));
}
