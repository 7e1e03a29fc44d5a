import type { Movement } from '@/services/SavingAccountService.types';

import { formatMovements } from './formatMovements';

/** A movement as a row of a long list, with the month's title above it where a month begins. */
export type MovementLine = { movement: Movement; title?: string };

/** Turns a page of movements into rows. `shown` are the rows of the pages before it. */
export function movementLines(
  movements: readonly Movement[],
  shown: readonly MovementLine[] = [],
): MovementLine[] {
  const last = shown.at(-1);
  return formatMovements(movements, last && [{ data: [last.movement] }]).flatMap(
    ({ showTitle, title, data }) =>
      data.map((movement, index) => (showTitle && index === 0 ? { movement, title } : { movement })),
  );
}
