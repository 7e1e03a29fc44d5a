import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { CALLED_OFF, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showTokenError } from '@/store/showTokenError';

import { goHome } from '../goHome';

export type Asking = {
  /** Asks customers who may be repeating an order, before the code: the `isWanted` of a `carefulSender`. */
  isWanted?: (() => Promise<boolean | 'done'>) | undefined;
};

type Errand<Order, Answer> = Asking & {
  /** A `carefulSender` wherever the bank can list what it has taken. Only a failure in here may be told as one. */
  send: ((order: Order) => Promise<Answer>) & Asking;
  /** Tells why the bank has not taken the order. The loader stays until a promise is kept: nobody presses on before. */
  onRefused: (error: unknown, order: Order) => unknown;
  /** Tells that the code was wrong, where that is told in other words than everywhere. */
  onWrongCode?: (error: unknown) => void;
  /** Tells that it has. */
  onAccepted: (answer: Answer, order: Order) => unknown;
  /** Where the customer sees whether it is done, when nobody can tell. If not named, among the operations. */
  place?: string;
  /** What to do then, when there is more to say. */
  adviceWhenLost?: string;
};

export type OrderOnce<Order = void> = ((order: Order) => Promise<void>) & {
  /** For the button before the second factor: whether there is anything to confirm. */
  isWanted: () => Promise<boolean>;
};

/**
 * What the last button of an operation does, on whichever screen it stands; `bankOperation` is its form for
 * `ConfirmScreen`. Made once per order: what the bank has taken isn't sent again, however often the button is pressed.
 */
export function orderOnce<Order, Answer>({
  send,
  isWanted = send.isWanted ?? (async () => true),
  onRefused,
  onWrongCode = showTokenError,
  onAccepted,
  place,
  adviceWhenLost = place ? getText('lostAnswer.lookIn', { place }) : getText('lostAnswer.subtitle'),
}: Errand<Order, Answer>): OrderOnce<Order> {
  let sent: Promise<{ answer: Answer; order: Order }> | undefined;
  let lastTry: { order: Order } | undefined;
  const deliver = async (order: Order) => ({ answer: await send(order), order });

  async function press(order: Order): Promise<void> {
    lastTry = { order };
    sent ??= deliver(order);
    const taken = await sent.catch(async (error) => {
      sent = undefined;
      const { code } = ServiceError.from(error);
      if (code === LOST_ANSWER) showLostAnswer(adviceWhenLost);
      else if (code === WRONG_CODE) onWrongCode(error);
      else if (code !== CALLED_OFF) await onRefused(error, order);
    });
    if (!taken) return;
    try {
      await onAccepted(taken.answer, taken.order);
    } catch {
      goHome(); // the home shows what was done, an error sheet would deny it
    }
  }
  async function askFirst(): Promise<boolean> {
    const wanted = await isWanted();
    if (wanted !== 'done' || !lastTry) return Boolean(wanted);
    await press(lastTry.order); // the bank has it: the customer learns so without typing another code
    return false;
  }
  return Object.assign(press, { isWanted: askFirst });
}

/** Nobody can tell yet. To call it a failure would invite the customer to pay twice. */
function showLostAnswer(subtitle: string) {
  showErrorSheet({ title: getText('lostAnswer.title'), subtitle });
}
