import { carefulSender } from '@/services/carefulSender';
import { ExchangeService } from '@/services/ExchangeService';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { numbered } from '@/utils/numbered';
import { roundAmount } from '@/utils/roundAmount';

import type { Exchange } from './Exchange';

type Order = Exchange & { secondFactor: SecondFactorToken | null };

/** Returns the function that sends one exchange, once. If the answer gets lost, it looks in the bank's history. */
export const exchangeSender = () =>
  carefulSender({
    kind: 'exchange',
    send: ({ origin, destination, amounts, terms, secondFactor }: Order) =>
      ExchangeService.doExchange(origin, destination, amounts.debit, terms.price, secondFactor),
    list: async () =>
      numbered(
        await ExchangeService.getExchangeOperations({ pgPage: 1, pgSize: 15 }),
        ({ operation, amount }) => `${operation.created}/${amount}`,
      ),
    idOf: ({ name }) => name,
    isSame: ({ amount, operation }, { amounts, origin }) =>
      operation.subAccount.currency === origin.currency &&
      roundAmount(Math.abs(amount - amounts.debit), 3) < 0.01,
  });
