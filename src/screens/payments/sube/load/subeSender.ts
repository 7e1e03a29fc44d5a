import { carefulSender } from '@/services/carefulSender';
import { SubeService } from '@/services/SubeService';
import type { SubeCard, SubeChargeResult } from '@/services/SubeService.types';
import { storeHolder } from '@/store/storeHolder';
import { numbered } from '@/utils/numbered';

import type { SubeOrder } from './subeOrders';

/** Whose the bank knows a card to be, whatever was typed since it was saved. */
function ownerOf({ cardNumber, cardOwnerFullName }: SubeCard): string {
  const saved = storeHolder.current?.getState().app.subes?.find((card) => card.cardNumber === cardNumber);
  return saved?.cardOwnerFullName ?? cardOwnerFullName;
}

/** Loads a card once, and gives what the bank tells of it: only when, if the answer with the number got lost. */
export function subeSender() {
  const made = new Map<string, Partial<SubeChargeResult>>();

  async function lastLoads() {
    const loads = numbered(
      await SubeService.getLoadedCards(),
      ({ created, cardOwnerFullName, amount }) => `${created} ${cardOwnerFullName} ${amount}`,
    );
    for (const { name, created } of loads) made.set(name, { created });
    return loads;
  }

  const send = carefulSender({
    about: ({ card, amount }: SubeOrder) => ['sube', card.cardNumber, amount],
    async send({ card, amount, account }: SubeOrder) {
      const result = await SubeService.chargeSube({
        cardNumber: card.cardNumber,
        accountNumber: account.account,
        amount,
        branch: account.branch,
        operationType: account.operationType,
        subOperation: account.subAccount,
      });
      const name = String(result.subeTransactionId);
      made.set(name, result);
      return name;
    },
    nameIn: (name) => name,
    list: lastLoads,
    nameOf: ({ name }) => name,
    isSame: (load, { card, amount }) => load.amount === amount && load.cardOwnerFullName === ownerOf(card),
    refusals: [],
  });

  return async (order: SubeOrder) => made.get((await send(order)) ?? '') ?? {};
}
