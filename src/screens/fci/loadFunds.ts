import { FciService } from '@/services/FciService';
import type { FciFund } from '@/services/FciService.types';
import { AppActions } from '@/store/appSlice';

/** Loads the list of funds into the store, where all pages about funds read it. */
export async function loadFunds(): Promise<FciFund[]> {
  const funds = await FciService.getFunds();
  AppActions.setFunds({ funds });
  return funds;
}
