import type { Debt } from '../loans/Debt.ts';
import { addDays, momentOf } from './calendar.ts';
import type { Account, Ledger } from './Ledger.ts';
import { toCents } from './money.ts';

/** Fills an account with its owner's loans, each spent at once and paid back by the month. It ends at `balance`. */
export function liveOnLoans(ledger: Ledger, account: Account, balance: number, debts: Debt[]) {
  const paid = debts.flatMap(({ dues }) => dues.filter((due) => due.paid > 0));
  const [firstDay = ''] = debts.map(({ start }) => start).sort();
  const moves: Parameters<Ledger['move']>[0][] = [
    {
      amount: paid.reduce((sum, due) => sum + toCents(due.paid), balance),
      to: { account, kind: 'deposit', description: 'Depósito inicial' },
      at: momentOf(addDays(firstDay, -1), 9),
    },
    ...debts.flatMap(({ borrowed, start }) => [
      {
        amount: toCents(borrowed),
        to: { account, kind: 'credit', description: 'Préstamo personal' } as const,
        at: momentOf(start, 10),
      },
      {
        amount: toCents(borrowed),
        from: { account, kind: 'transferOut', description: 'Transferencia enviada' } as const,
        at: momentOf(start, 15),
      },
    ]),
    ...paid.map((due) => ({
      amount: toCents(due.paid),
      from: { account, kind: 'payment', description: `Cuota ${due.dueNumber} de préstamo` } as const,
      at: momentOf(due.dueDate, 8),
    })),
  ];
  for (const move of moves.sort((one, other) => Number(one.at) - Number(other.at))) ledger.move(move);
}
