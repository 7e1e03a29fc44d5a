import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';

/** Makes the home invite the customer to the penalty game. Called after payments and top-ups. */
export function invitePenalties(): void {
  const penalties = storeHolder.current?.getState().app.penalties;
  if (penalties) AppActions.setPenalties({ penalties: { ...penalties, showModal: true } });
}
