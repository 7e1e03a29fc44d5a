import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CreditCardPaymentInfo } from '@/services/CreditCardsService.types';
import { carefulSender } from '@/services/carefulSender';

type Change<Order> = {
  token: string;
  /** As in `carefulSender`. */
  about: (order: Order) => readonly string[];
  send: (order: Order) => Promise<unknown>;
  /** Whether the bank's record shows the change. */
  isDone: (info: CreditCardPaymentInfo) => boolean;
  onRefused: (error: unknown) => unknown;
  onAccepted: () => unknown;
};

/** Changes how a card is paid. When the answer gets lost, the bank's record tells whether it has. */
export const changePaying = <Order>({ token, about, send, isDone, ...ends }: Change<Order>) =>
  orderOnce<Order, unknown>({
    ...ends,
    send: carefulSender<Order, CreditCardPaymentInfo>({
      about: (order) => [token, ...about(order)],
      send,
      list: async () => [await CreditCardsService.getPaymentInfo(token, 'APPROVED')],
      nameOf: (info) => JSON.stringify(info),
      isSame: isDone,
      refusals: [],
    }),
    adviceWhenLost: getText('lostAnswer.card'),
  });
