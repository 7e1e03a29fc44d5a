import { addMonths, dayOf, momentOf } from './calendar.ts';
import type { Account, Ledger } from './Ledger.ts';

const NAMES = ['Ana Quiroga', 'Bruno Díaz', 'Carla Méndez', 'Diego Paz', 'Elena Roldán', 'Fabio Suárez'];

/** Books `movements` sales and purchases, spread evenly over the last `months` calendar months, this one included. */
export function tradeDaily(
  ledger: Ledger,
  account: Account,
  balance: number,
  { movements, months }: { movements: number; months: number },
  now: Date,
) {
  const start = momentOf(`${addMonths(dayOf(now), 1 - months).slice(0, 7)}-01`, 9).getTime();
  const at = (index: number) => new Date(start + ((now.getTime() - start) * index) / (movements - 1));
  const priceOf = (sale: number) => 1_500_000 + ((sale * 7_919) % 400) * 10_000;

  // Each purchase costs as much as the sale before it brought in. Only a last sale without a purchase adds money.
  const openSale = movements % 2 === 0 ? priceOf(movements / 2 - 1) : 0;
  const first = { account, kind: 'deposit', description: 'Depósito inicial' } as const;
  ledger.move({ amount: balance - openSale, to: first, at: at(0) });
  for (let index = 1; index < movements; index += 1) {
    const sale = Math.floor((index - 1) / 2);
    const name = NAMES[sale % NAMES.length] ?? '';
    if (index % 2 === 1) {
      const to = {
        account,
        kind: 'transferIn',
        description: 'Transferencia recibida',
        reference: name,
      } as const;
      ledger.move({ amount: priceOf(sale), to, at: at(index) });
    } else {
      const from = {
        account,
        kind: 'purchase',
        description: 'Compra de mercadería',
        reference: 'Compra con débito',
      } as const;
      ledger.move({ amount: priceOf(sale), from, at: at(index) });
    }
  }
}
