import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';

/** Loads the funds into the store, where every page of theirs reads them. */
export async function loadFunds(): Promise<FciFund[]> {
  const funds = await FciService.getFunds();
  AppActions.setFunds({ funds });
  return funds;
}
