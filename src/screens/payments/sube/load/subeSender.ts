import { carefulSender } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { SubeService } from '@/services/SubeService';
import type { SubeCard, SubeLoad } from '@/services/SubeService.types';
import { saveFirst } from '@/services/saveFirst';
import { numbered } from '@/utils/numbered';

import { isSaved } from '../isSaved';

export type SubeOrder = { card: SubeCard; amount: number; account: SavingAccount };

const kindOf = ({ created, amount }: Pick<SubeLoad, 'created' | 'amount'>) => `${created} ${amount}`;

/**
 * Returns a function that loads a card, once, and returns the load's number and time; only the time if the answer got
 * lost. It saves a new card first.
 */
export function subeSender({ isNew }: { isNew: boolean }) {
  const save = changeSender({ send: SubeService.createSubeCard, isDone: isSaved });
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
      return { ...result, amount };
    },
    // The name that `numbered` gives this load.
    idIn: (load) => (load.subeTransactionId ? `${kindOf(load)} 1` : undefined),
    list: async () => numbered(await SubeService.getLoadedCards(), kindOf),
    idOf: ({ name }) => name,
    isSame: (load, { amount }) => load.amount === amount, // the bank's list has no card numbers to compare
    tell: ({ answer, entry }) => answer ?? entry,
  });
}
