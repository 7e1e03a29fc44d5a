import type { MovementsFilter, MovementsPage } from '@/services/SavingAccountService.types';

import { type MovementLine, movementLines } from './movementLines';

/** Loads another page for a list of movements. */
export async function loadPage(
  getMovements: (filter: MovementsFilter) => Promise<MovementsPage>,
  filter: MovementsFilter,
  shown: readonly MovementLine[],
): Promise<MovementLine[]> {
  const { movements, totalPages } = await getMovements(filter);
  return totalPages < filter.pageNumber ? [] : movementLines(movements, shown);
}
