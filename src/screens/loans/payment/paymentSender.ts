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
    list: () => lastMovements(account),
    idOf: ({ transactionNum }) => transactionNum,
    isSame: (movement) => Number(movement.amount) === -amount,
  });
