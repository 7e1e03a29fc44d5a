/** The customer's orders and changes that the bank hasn't answered yet. */
const onTheWay = new Set<Promise<unknown>>();

/** Whether the customer is waiting for the bank's answer to an order or a change. */
export const isOrdering = (): boolean => onTheWay.size > 0;

/** Keeps the customer on the page until an order or a change has its answer. Links wait, too. */
export function staying<Result>(order: Promise<Result>): Promise<Result> {
  onTheWay.add(order);
  return order.finally(() => onTheWay.delete(order));
}

/** Called when the session ends: its calls never get an answer. */
export const forgetOrders = (): void => onTheWay.clear();
