import type { Movement } from '@/services/SavingAccountService.types';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

/** The movements of one month on a page that the bank sent. */
type MovementSection = {
  /** False when the previous page ended in the same month. */
  showTitle: boolean;
  /** "Marzo 2024" */
  title: string;
  data: Movement[];
};

const monthOf = ({ operationDate }: Movement) => Formatter.date(operationDate, 'YYYY-MM');
const dayOf = ({ operationDate }: Movement) => calendarDay(operationDate).valueOf();

/** Groups a page of movements by month. `shown` are the sections of the pages before it. */
export function formatMovements(
  movements: readonly Movement[],
  shown: readonly Pick<MovementSection, 'data'>[] = [],
): MovementSection[] {
  const last = shown.at(-1)?.data[0];
  const months = new Map<string, Movement[]>();
  for (const movement of movements) {
    const month = monthOf(movement);
    months.set(month, [...(months.get(month) ?? []), movement]);
  }
  return [...months].map(([month, data]) => ({
    showTitle: !last || month !== monthOf(last),
    title: capitalizeWords(Formatter.dateMonthYear(data[0]?.operationDate ?? '')),
    data: data.sort((a, b) => dayOf(b) - dayOf(a)),
  }));
}
