import { AppActions, storedApp } from '@/store/appSlice';

/** Makes the home offer the penalty game, as after every payment and top-up. */
export function invitePenalties(): void {
  AppActions.setPenalties({ penalties: { ...storedApp().penalties, showModal: true } });
}
