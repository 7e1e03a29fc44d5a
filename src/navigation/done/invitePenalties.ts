import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';

/** Makes the home offer the penalty game, as after every payment and top-up. */
export function invitePenalties(): void {
  const penalties = storeHolder.current?.getState().app.penalties;
  if (penalties) AppActions.setPenalties({ penalties: { ...penalties, showModal: true } });
}
