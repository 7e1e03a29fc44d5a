import { type OrderOnce, orderOnce, type RepeatCheck } from '@/navigation/confirm/orderOnce';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { Told } from '../Judge';
import type { Confirmation, Kind, Me } from './Kind';

type Errand<Order, Answer> = {
  /** One of the app's senders. */
  send: ((order: Order) => Promise<Answer>) & RepeatCheck;
  orderOf: (secondFactor: SecondFactorToken | null) => Order;
  /** What the app says about a payment after an answer or an error. Default: that it was done, or not made. */
  resultOf?: (answer: Answer, part: string) => Told;
  failureOf?: (error: unknown, part: string) => Told;
};

/** Opens a confirmation that sends its order by one of the app's senders. */
export function confirmation<Order, Answer>(
  { onEnd, onFailure }: Me,
  { send, orderOf, resultOf = () => 'done', failureOf = () => 'not made' }: Errand<Order, Answer>,
): Confirmation {
  const order = orderOnce({
    send,
    onRefused: (error) => onFailure((part) => failureOf(error, part)),
    onAccepted: (answer) => onEnd((part) => resultOf(answer, part)),
  });
  return finished(order, orderOf);
}

/** Opens a confirmation whose handler also shows the end. */
export const finished = <Order>(
  order: OrderOnce<Order>,
  orderOf: (secondFactor: SecondFactorToken | null) => Order | Promise<Order>,
): Confirmation => ({
  isWanted: order.isWanted,
  press: async (secondFactor) => order(await orderOf(secondFactor)),
});

/** Infers the type of the draft. */
export const kind = <Draft>(each: Kind<Draft>) => each as Kind;
