import type { Movement } from '@/services/SavingAccountService.types';

import { formatMovements } from './formatMovements';

/** A movement as a row of a long list, with the month's title above it where a month begins. */
export type MovementLine = { movement: Movement; title?: string };

/** Identifies a row. One transaction can have several movements. `undefined` if the bank leaves out its number. */
export const idOfLine = ({ movement }: MovementLine): string | undefined =>
  movement.transactionNum && `${movement.transactionNum} ${movement.balance}`;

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
