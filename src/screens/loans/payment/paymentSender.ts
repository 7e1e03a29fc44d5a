import { carefulSender } from '@/services/carefulSender';
import { LoanService } from '@/services/LoanService';
import { lastMovements } from '@/services/lastMovements';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { LoanPayment } from '../LoansStackParams';

type Order = Pick<LoanPayment, 'account' | 'loan'> & { amount: number };

/** Pays only once: after a lost answer, it looks for the payment among the account's movements. */
export const paymentSender = ({ account, loan, amount }: Order) =>
  carefulSender({
    kind: 'loan payment',
    send: (secondFactor: SecondFactorToken | null) => LoanService.pay(account, amount, loan, secondFactor),
    async list() {
      const [movements, { payedAmount }] = await Promise.all([
        lastMovements(account),
        LoanService.getLoansDetail(loan),
      ]);
      return movements.map((movement) => ({ ...movement, isLoanPaid: payedAmount > loan.payedAmount }));
    },
    idOf: ({ transactionNum }) => transactionNum,
    // Another debit may have the same amount, so it only counts once the bank has paid the loan with it.
    isSame: (movement) => Number(movement.amount) === -amount && (movement.isLoanPaid || undefined),
  });
