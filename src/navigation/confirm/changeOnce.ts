import { changeSender } from '@/services/changeSender';

import { orderOnce } from './orderOnce';

type Change<Order> = Parameters<typeof changeSender<Order>>[0] & {
  /** As in `orderOnce`. */
  onRefused: (error: unknown, order: Order) => unknown;
  onAccepted: () => unknown;
  /** Where the customer sees whether it is done, when nobody can tell. */
  place: string;
};

/** The form of `orderOnce` for what is saved, changed or deleted, and moves no money. */
export const changeOnce = <Order>({ send, isDone, ...ends }: Change<Order>) =>
  orderOnce({ send: changeSender({ send, isDone }), ...ends });
