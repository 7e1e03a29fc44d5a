import { orderOnce } from '@/navigation/confirm/orderOnce';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SubeCard, SubeChargeResult } from '@/services/SubeService.types';

import { subeSender } from './subeSender';

export type SubeOrder = { card: SubeCard; amount: number; account: SavingAccount };

type Ends = {
  onRefused: (error: unknown) => void;
  onAccepted: (made: Partial<SubeChargeResult>, order: SubeOrder) => void;
};

/**
 * Gives the order for an amount on a card, the same one until it has been made: whoever tries once more after a lost
 * answer doesn't pay twice.
 */
export function subeOrders(ends: Ends) {
  const orders = new Map<string, (order: SubeOrder) => Promise<void>>();
  return function orderOf({ cardNumber }: SubeCard, amount: number) {
    const key = `${cardNumber} ${amount}`;
    const order = orders.get(key) ?? orderOnce({ send: subeSender(), ...ends });
    orders.set(key, order);
    return order;
  };
}
