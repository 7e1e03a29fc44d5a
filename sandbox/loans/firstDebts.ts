import { addDays, addMonths } from '../frame/calendar.ts';
import { table } from '../frame/table.ts';
import { type Debt, debtOf, settle } from './Debt.ts';

type Story = { id: number; borrowed: number; dues: number; monthsAgo: number; paid: number };

/** The customers' initial loans, some of them already repaid. The next installment is due in ten days at most. */
const STORIES = table<Story[]>({
  prestamo: [
    { id: 650_032, borrowed: 90_000, dues: 6, monthsAgo: 9, paid: 6 },
    { id: 700_101, borrowed: 600_000, dues: 12, monthsAgo: 4, paid: 3 },
  ],
  saldado: [{ id: 640_218, borrowed: 250_000, dues: 6, monthsAgo: 8, paid: 6 }],
  // Two installments are overdue.
  refinancia: [{ id: 680_077, borrowed: 420_000, dues: 12, monthsAgo: 7, paid: 4 }],
});

/** Creates a customer's initial loans, always the same on the same day. */
export const firstDebts = (username: string, today: string): Debt[] =>
  (STORIES[username] ?? []).map(({ id, borrowed, dues, monthsAgo, paid }) => {
    const debt = debtOf(id, borrowed, dues, addMonths(addDays(today, 10), -monthsAgo));
    for (const due of debt.dues.slice(0, paid)) settle(due);
    return debt;
  });
