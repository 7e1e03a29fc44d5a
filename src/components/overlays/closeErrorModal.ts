import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';

/** Closes the global error sheet and then runs its action: once per opening, whatever is pressed meanwhile. */
export function closeErrorModal(): void {
  const record = storeHolder.current?.getState().app.errorModal;
  if (!record?.show) return;
  AppActions.showError({ errorModal: { show: false } });
  record.onPressButton?.();
}
