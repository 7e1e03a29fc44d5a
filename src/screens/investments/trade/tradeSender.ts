import { carefulSender } from '@/services/carefulSender';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepHistoryItem } from '@/services/DollarMepService.types';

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
export const tradeSender = <Order>({ kind, send, isSame }: Trade<Order>) =>
  carefulSender<Order, MepHistoryItem>({
    kind,
    send,
    list: lastTrades,
    idOf: ({ id }) => String(id),
    isSame,
  });
