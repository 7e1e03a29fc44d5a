import { getText } from '@/i18n/getText';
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
export const changeOnce = <Order>({ send, isDone, onRefused, onAccepted, place }: Change<Order>) =>
  orderOnce({
    send: changeSender({ send, isDone }),
    onRefused,
    onAccepted,
    adviceWhenLost: getText('lostAnswer.lookIn', { place }),
  });
