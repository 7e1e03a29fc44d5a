import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import { askTenure } from './askTenure';

/** Loads what the customer has in the funds, also into the store, where the other pages read it. */
export const useTenure = () =>
  useAnswer({ isOptional: true, ask: askTenure, keep: (tenures) => AppActions.setTenure({ tenures }) });
