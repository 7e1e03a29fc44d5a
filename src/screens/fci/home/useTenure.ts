import { FciService } from '@/services/FciService';
import type { FciTenure } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import { arrangeTenure } from './arrangeTenure';

const keep = (tenures: FciTenure | null) => AppActions.setTenure({ tenures });

/** What the customer has in the funds. The store holds it for the pages behind the home. */
export const useTenure = () =>
  useAnswer({
    about: 'tenure',
    ask: async () => arrangeTenure(await FciService.getTenure()),
    keep,
    onFailure: () => keep(null), // the home says so, and offers to ask again
  });
