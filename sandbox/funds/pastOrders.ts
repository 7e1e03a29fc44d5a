import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { catalogue, priceOn } from './catalogue.ts';
import type { Order } from './Portfolio.ts';

/** The descriptions of orders among an account's movements. The `reference` there is the fund's name. */
export const ORDER_TEXTS = { SUBSCRIPTION: 'Suscripción de fondo', RESCUE: 'Rescate de fondo' } as const;

/** Derives the fund orders from a customer's movements, the newest first. */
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
