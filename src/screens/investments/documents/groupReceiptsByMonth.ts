import type { MepHistoryItem } from '@/services/DollarMepService.types';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

type MepReceiptSection = { title: string; data: MepHistoryItem[] };

/** Groups receipts by month, in the list's order. A month that continues on the next page stays one group. */
export function groupReceiptsByMonth(rows: readonly MepHistoryItem[]): MepReceiptSection[] {
  const sections = new Map<string, MepHistoryItem[]>();
  for (const row of rows) {
    const title = capitalizeWords(Formatter.date(row.operation.created, 'MMMM YYYY'));
    sections.set(title, [...(sections.get(title) ?? []), row]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
