import { carefulSender } from '@/services/carefulSender';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem, MepPurchase } from '@/services/DollarMepService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

import { isPurchase } from '../isPurchase';

type Trade<Order> = {
  kind: string;
  send: (order: Order) => Promise<unknown>;
  isSame: (known: MepHistoryItem, order: Order) => boolean;
};

async function lastTrades(): Promise<MepHistoryItem[]> {
  const { results } = await DollarMepService.getMepHistory({ dateTo: '', page: 1, pageSize: 10 });
  return results;
}

/** Returns the function that sends one trade, once. If the answer gets lost, it looks in the bank's history. */
const tradeSender = <Order>({ kind, send, isSame }: Trade<Order>) =>
  carefulSender<Order, MepHistoryItem>({
    kind,
    send,
    list: lastTrades,
    idOf: ({ id }) => String(id),
    isSame,
  });

export const purchaseSender = () =>
  tradeSender<MepPurchase>({
    kind: 'purchase of dollars',
    send: DollarMepService.buyMep,
    isSame: (known, { debitAmount }) =>
      known.flow === 'DEBIT' && known.amount === debitAmount && isPurchase(known),
  });

type Sale = { secondFactor: SecondFactorToken | null; dollars: number; pesos: number; rate: number };

export const saleSender = () =>
  tradeSender<Sale>({
    kind: 'sale of dollars',
    send: ({ secondFactor, dollars, rate }) => DollarMepService.sellMep(secondFactor, dollars, rate),
    // The pesos are only an estimate, and the bank may list either currency.
    isSame: (known, { dollars, pesos }) =>
      !isPurchase(known) &&
      [known.amount, known.creditAmount].some((sum) => sum === dollars || sum === pesos),
  });
