import { FciService } from '@/services/FciService';
import type { FciTenure } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

import { arrangeTenure } from './arrangeTenure';

async function loadTenure(): Promise<FciTenure> {
  AppActions.setTenure({ tenures: null });
  const tenures = arrangeTenure(await FciService.getTenure());
  AppActions.setTenure({ tenures });
  return tenures;
}

/** Loads what the customer has in the funds into the store. */
export const useTenure = () => useAnswer({ about: 'tenure', ask: loadTenure, onFailure: showGenericError });
