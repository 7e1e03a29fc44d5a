import { changeSender } from '@/services/changeSender';

import { orderOnce } from './orderOnce';

type Change<Order> = Parameters<typeof changeSender<Order>>[0] & {
  /** Shows why the change has failed, as in `orderOnce`. */
  onRefused: (error: unknown, order: Order) => unknown;
  onAccepted: () => unknown;
  /** Where the customer can check whether the change was made. Shown if the bank's answer was lost. */
  place: string;
};

/** Makes the press handler of a button that saves, changes or deletes something. For money, use `orderOnce`. */
export const changeOnce = <Order>({ send, isDone, ...ends }: Change<Order>) =>
  orderOnce({ send: changeSender({ send, isDone }), ...ends });
