import { carefulSender } from '@/services/carefulSender';
import { LoanService } from '@/services/LoanService';
import { lastMovements } from '@/services/lastMovements';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

import type { LoanPayment } from '../LoansStackParams';

type Order = Pick<LoanPayment, 'account' | 'loan'> & { amount: number };

/** Pays once: the bank has no list of these payments, but the account shows what has left it. */
export const paymentSender = ({ account, loan, amount }: Order) =>
  carefulSender({
    kind: 'loan payment',
    send: (secondFactor: SecondFactorToken | null) => LoanService.pay(account, amount, loan, secondFactor),
    list: () => lastMovements(account),
    nameOf: ({ transactionNum }) => transactionNum,
    isSame: (movement) => Number(movement.amount) === -amount,
  });
