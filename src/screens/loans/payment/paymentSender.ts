import { carefulSender } from '@/services/carefulSender';
import { LoanService } from '@/services/LoanService';
import { lastMovements } from '@/services/lastMovements';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { unlessPaid } from '@/services/unlessPaid';
import { roundAmount } from '@/utils/roundAmount';

import type { LoanPayment } from '../LoansStackParams';

/** The kind of order, for `carefulSender`. */
const LOAN_PAYMENT = 'loan payment';

type Order = Pick<LoanPayment, 'account' | 'loan'> & { amount: number };

/**
 * Pays only once: after a lost answer, it looks for the payment among the account's movements. `isWanted` also asks
 * customers who may have paid the loan on another device.
 */
export function paymentSender({ account, loan, amount }: Order) {
  const paid = async () => (await LoanService.getLoansDetail(loan)).payedAmount;
  const isUnpaid = unlessPaid(LOAN_PAYMENT, loan.payedAmount, paid);
  const send = carefulSender({
    kind: LOAN_PAYMENT,
    send: (secondFactor: SecondFactorToken | null) => LoanService.pay(account, amount, loan, secondFactor),
    async list() {
      const [movements, payedAmount] = await Promise.all([lastMovements(account), paid()]);
      // Another debit may have the same amount, so only as many count as the bank has paid the loan with.
      const debits = movements.filter((movement) => Number(movement.amount) === -amount);
      const count = roundAmount((payedAmount - loan.payedAmount) / amount, 1);
      const payments = Number.isInteger(count) ? debits.slice(0, Math.max(0, count)) : [];
      return movements.map((movement) => ({
        ...movement,
        isPayment: payments.includes(movement) || undefined,
      }));
    },
    idOf: ({ transactionNum }) => transactionNum,
    isSame: (movement) => Number(movement.amount) === -amount && movement.isPayment,
  });
  const { isWanted } = send;
  return Object.assign(send, { isWanted: async () => (await isUnpaid()) && isWanted() });
}
