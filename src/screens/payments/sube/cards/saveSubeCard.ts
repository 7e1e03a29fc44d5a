import { ServiceError } from '@/services/http/ServiceError';
import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';
import { AppActions } from '@/store/appSlice';
import { storeHolder } from '@/store/storeHolder';

/** Keeps a card among the customer's own, and says whether it is there: one that was saved before is. */
export async function saveSubeCard(card: SubeCard): Promise<boolean> {
  try {
    await SubeService.createSubeCard(card);
  } catch (error) {
    return ServiceError.from(error).code === 'SUBE_CARD_ALREADY_EXIST';
  }
  const saved = storeHolder.current?.getState().app.subes ?? [];
  AppActions.setSubes({ subes: [...saved, card] });
  return true;
}
