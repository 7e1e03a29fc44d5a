import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { catalogue, priceOn } from './catalogue.ts';
import type { Order } from './Portfolio.ts';

/** How an order stands among the movements of the account, with the fund's name beside it. */
export const ORDER_TEXTS = { SUBSCRIPTION: 'Suscripción de fondo', RESCUE: 'Rescate de fondo' } as const;

/** The orders that a customer's movements tell of, the newest first. */
export const pastOrders = ({ username }: Customer, { ledger }: Bank): Order[] =>
  ledger
    .of(username)
    .flatMap(({ movements, number }) =>
      movements.flatMap(({ description, reference, amount, at, transactionNum }) => {
        const fund = catalogue.find(({ name }) => name === reference);
        if (!fund || !Object.values<string>(ORDER_TEXTS).includes(description)) return [];
        const settled = at.slice(0, 10);
        const price = priceOn(fund, settled);
        return {
          id: transactionNum,
          species: fund.species,
          created: at,
          account: number,
          price,
          settled,
          type: amount < 0 ? ('SUBSCRIPTION' as const) : ('RESCUE' as const),
          amount: Math.abs(amount),
          shares: -amount / 100 / price,
        };
      }),
    )
    .sort((one, other) => other.created.localeCompare(one.created));
