import { carefulSender } from '@/services/carefulSender';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';

type Errand<Order> = {
  /** What the customer wants, in words that are the same on another page. */
  about: string;
  /** The number of the account behind the cards. */
  account: string;
  send: (order: Order) => Promise<unknown>;
  /** Whether a card is in the state that the order was to bring about. */
  isDone: (card: DebitCard, order: Order) => boolean;
};

/** For orders that change a debit card or make one. After a lost answer, the customer's cards tell what became of it. */
export const debitCardSender = <Order>({ about, account, send, isDone }: Errand<Order>) =>
  carefulSender<Order, DebitCard>({
    about: () => [about],
    send,
    list: () => DebitCardService.getCards(account),
    nameOf: ({ token, status }) => `${token} ${status}`,
    isSame: isDone,
    refusals: [],
  });
