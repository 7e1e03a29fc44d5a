import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

async function loadFunds(): Promise<FciFund[]> {
  AppActions.setFunds({ funds: [] });
  const funds = await FciService.getFunds();
  AppActions.setFunds({ funds });
  return funds;
}

/** Loads the funds into the store, where every page of theirs reads them. A missing list says so itself. */
export const useGetFunds = () => useAnswer({ about: 'funds', ask: loadFunds, onFailure: noop });
