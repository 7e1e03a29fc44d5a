import { CryptoService } from '@/services/CryptoService';
import type { CryptoConfirmation, CryptoReceiptItem, Decimal } from '@/services/CryptoService.types';
import { carefulSender } from '@/services/carefulSender';

type Side = { symbol: CryptoReceiptItem['originSymbol']; amount: Decimal };
type Order = { id: string; debit: Side; credit: Side };

const isEqual = (one: Decimal, other: Decimal) => Number(one) === Number(other);

/** Returns the function that confirms an order, once. If the answer gets lost, it looks in the bank's list. */
export function orderSender(confirm: (id: string) => Promise<CryptoConfirmation>) {
  const done = new Map<string, CryptoConfirmation>();

  async function lastOperations() {
    const operations = await CryptoService.getReceipts();
    for (const { id, originAmount: debitAmount, destinationAmount: creditAmount } of operations)
      done.set(id, { transactionId: id, debitAmount, creditAmount });
    return operations;
  }

  return carefulSender({
    kind: 'coins',
    async send({ id }: Order) {
      const answer = await confirm(id);
      done.set(answer.transactionId, answer);
      return answer;
    },
    idIn: ({ creditAmount, transactionId }) => (creditAmount === undefined ? undefined : transactionId),
    list: lastOperations,
    idOf: ({ id }) => id,
    isSame: (known, { debit, credit }) =>
      known.originSymbol === debit.symbol &&
      known.destinationSymbol === credit.symbol &&
      isEqual(known.originAmount, debit.amount) &&
      isEqual(known.destinationAmount, credit.amount),
    tell: (id = '') => done.get(id),
  });
}
