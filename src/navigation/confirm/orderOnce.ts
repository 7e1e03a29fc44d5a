import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { CALLED_OFF, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { prolongSession } from '@/services/session/SessionTimeout';
import { staying } from '@/store/ordersOnTheWay';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showTokenError } from '@/store/showTokenError';
import { noop } from '@/utils/noop';

import { goHome } from '../goHome';

export type RepeatCheck = {
  /** Asks customers who may be repeating an order if they want to. `'done'`: the last try has arrived after all. */
  isWanted?: (() => Promise<boolean | 'done'>) | undefined;
};

type Errand<Order, Answer> = RepeatCheck & {
  /** Sends the order: a `carefulSender` if the bank has a list of such orders. Only its errors count as failures. */
  send: ((order: Order) => Promise<Answer>) & RepeatCheck;
  /** Shows why the order has failed. If it returns a promise, the loader blocks further presses until that settles. */
  onRefused: (error: unknown, order: Order) => unknown;
  /** Shows that the code of the second factor was wrong. Default: `showTokenError`. */
  onWrongCode?: (error: unknown) => void;
  /** Shows that the bank has accepted the order. */
  onAccepted: (answer: Answer, order: Order) => unknown;
  /** Where the customer can check whether the order has arrived, after a lost answer. Default: their operations. */
  place?: string;
  /** The advice shown after a lost answer. Default: to look in `place` before trying again. */
  adviceWhenLost?: string;
};

export type OrderOnce<Order = void> = ((order: Order) => Promise<void>) & {
  /** Whether to go on to the second factor. Asks customers who may be repeating an order if they want to. */
  isWanted: () => Promise<boolean>;
};

/**
 * Makes the press handler of the button that sends an order. For a `ConfirmScreen`, use `bankOperation`. Call it once
 * per order: however often the button is pressed, an order that the bank has accepted isn't sent again.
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
    if (!prolongSession()) return;
    lastTry = { order };
    sent ??= deliver(order);
    const taken = await staying(sent).catch(async (error) => {
      sent = undefined;
      const { code } = ServiceError.from(error);
      if (code === LOST_ANSWER) showLostAnswer(adviceWhenLost);
      else if (code === WRONG_CODE) {
        // So that the next try asks for a code.
        void SecurePhoneService.removePublicKeyIfPhoneIsUnsecure().catch(noop);
        onWrongCode(error);
      } else if (code !== CALLED_OFF) await onRefused(error, order);
    });
    if (!taken) return;
    try {
      await onAccepted(taken.answer, taken.order);
    } catch {
      goHome(); // the bank has accepted the order: an error sheet would say the opposite
    }
  }
  async function askFirst(): Promise<boolean> {
    const wanted = await staying(isWanted());
    if (wanted !== 'done' || !lastTry) return Boolean(wanted);
    await press(lastTry.order); // the bank has the order: says so without asking for another code
    return false;
  }
  return Object.assign(press, { isWanted: askFirst });
}

/** Says that the result is unknown. If the app called it a failure, the customer might pay twice. */
function showLostAnswer(subtitle: string) {
  showErrorSheet({ title: getText('lostAnswer.title'), subtitle });
}
