import type { FciTenure } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import { askTenure } from '../askTenure';

const keep = (tenures: FciTenure | null) => AppActions.setTenure({ tenures });

/** Loads what the customer has in the funds, also into the store, where the other pages read it. */
export const useTenure = () =>
  useAnswer({
    about: 'tenure',
    ask: askTenure,
    keep,
    onFailure: () => keep(null), // no message: the home shows the failure, and can retry
  });
