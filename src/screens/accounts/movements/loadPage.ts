import type { MovementsFilter, MovementsPage } from '@/services/SavingAccountService.types';

import { type MovementLine, movementLines } from './movementLines';

/** Loads another page for a list of movements. */
export async function loadPage(
  getMovements: (filter: MovementsFilter) => Promise<MovementsPage>,
  filter: MovementsFilter,
  shown: readonly MovementLine[],
): Promise<MovementLine[]> {
  const { movements, totalPages } = await getMovements(filter);
  // Past the end, some banks send the last page again. Others don't count their pages, and write 0.
  const isBeyondLast = totalPages > 0 && totalPages < filter.pageNumber;
  return isBeyondLast ? [] : movementLines(movements, shown);
}
