import type { MepHistoryItem } from '@/services/DollarMepService.types';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

type MepReceiptSection = { title: string; data: MepHistoryItem[] };

/** The months in the order in which the bank's list reaches them. A month that goes on in the next page stays one. */
export function groupReceiptsByMonth(rows: readonly MepHistoryItem[]): MepReceiptSection[] {
  const sections = new Map<string, MepHistoryItem[]>();
  for (const row of rows) {
    const title = capitalizeWords(Formatter.date(row.operation.created, 'MMMM YYYY'));
    sections.set(title, [...(sections.get(title) ?? []), row]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
