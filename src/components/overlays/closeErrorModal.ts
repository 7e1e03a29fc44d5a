import { AppActions, storedApp } from '@/store/appSlice';

/** Closes the global error sheet and then runs its action: once per opening, whatever is pressed meanwhile. */
export function closeErrorModal(): void {
  const { show, onPressButton } = storedApp().errorModal;
  if (!show) return;
  AppActions.showError({ errorModal: { show: false } });
  onPressButton?.();
}
