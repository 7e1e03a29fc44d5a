import { momentOf } from '../frame/calendar.ts';
import type { Event } from '../frame/Event.ts';
import { toCents } from '../frame/money.ts';
import type { Debt } from './Debt.ts';
import { stampTaxOf } from './terms.ts';

/** Returns the movements of past loans: received, spent immediately, and paid back monthly. */
export const pastDues = (debts: readonly Debt[]): Event[] =>
  debts.flatMap(({ borrowed, start, dues }): Event[] => {
    const amount = toCents(borrowed);
    const tax = toCents(stampTaxOf(borrowed));
    return [
      { amount, kind: 'credit', description: 'Préstamo personal', at: momentOf(start, 10) },
      { amount: -tax, kind: 'debit', description: 'Impuesto de sellos', at: momentOf(start, 10) },
      {
        amount: tax - amount,
        kind: 'transferOut',
        description: 'Transferencia enviada',
        at: momentOf(start, 15),
      },
      ...dues
        .filter(({ paid }) => paid > 0)
        .map(
          ({ paid, dueNumber, dueDate }): Event => ({
            amount: -toCents(paid),
            kind: 'payment',
            description: `Cuota ${dueNumber} de préstamo`,
            at: momentOf(dueDate, 8),
          }),
        ),
    ];
  });
