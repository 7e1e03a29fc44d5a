import { carefulSender } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { SubeService } from '@/services/SubeService';
import type { SubeCard, SubeChargeResult } from '@/services/SubeService.types';
import { saveFirst } from '@/services/saveFirst';
import { numbered } from '@/utils/numbered';

import { isSaved } from '../isSaved';

export type SubeOrder = { card: SubeCard; amount: number; account: SavingAccount };

type Load = Pick<SubeChargeResult, 'created'> & { amount: number };
const kindOf = ({ created, amount }: Load) => `${created} ${amount}`;

/**
 * Returns a function that loads a card, once, and returns the load's number and time; only the time if the answer got
 * lost. It saves a new card first.
 */
export function subeSender({ isNew }: { isNew: boolean }) {
  const save = changeSender({ send: SubeService.createSubeCard, isDone: isSaved });
  const made = new Map<string, Partial<SubeChargeResult>>();

  async function lastLoads() {
    const loads = numbered(await SubeService.getLoadedCards(), kindOf);
    for (const { name, created } of loads) made.set(name, { created });
    return loads;
  }

  return carefulSender({
    kind: 'sube',
    prepare: async ({ card }) => isNew && saveFirst(save(card), 'SUBE_CARD_ALREADY_EXIST'),
    async send({ card, amount, account }: SubeOrder) {
      const result = await SubeService.chargeSube({
        cardNumber: card.cardNumber,
        accountNumber: account.account,
        amount,
        branch: account.branch,
        operationType: account.operationType,
        subOperation: account.subAccount,
      });
      if (!result.subeTransactionId) return undefined;
      const name = `${kindOf({ ...result, amount })} 1`; // the name that `lastLoads` gives this load
      made.set(name, result);
      return name;
    },
    idIn: (id) => id,
    list: lastLoads,
    idOf: ({ name }) => name,
    isSame: (load, { amount }) => load.amount === amount, // the bank's list has no card numbers to compare
    tell: (id = '') => made.get(id) ?? {},
  });
}
