import type { MovementsFilter, MovementsPage } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';

import { type MovementLine, movementLines } from './movementLines';

/** One more page for a list of movements. Says when it can't be had, and fails all the same. */
export async function loadPage(
  getMovements: (filter: MovementsFilter) => Promise<MovementsPage>,
  filter: MovementsFilter,
  shown: readonly MovementLine[],
): Promise<MovementLine[]> {
  try {
    const { movements } = await getMovements(filter);
    return movementLines(movements, shown);
  } catch (error) {
    showGenericError();
    throw error;
  }
}
