import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { MovementsPage, SavingAccount } from '@/services/SavingAccountService.types';
import { likeOrder } from '@/utils/testing/likeOrder';

import { paymentSender } from './paymentSender';

jest.mock('@/utils/ask', () => ({ ask: async () => true }));
jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

test('a shop’s debit after a payment doesn’t pass for another payment, which never arrived', async () => {
  jest.useFakeTimers();
  const bank = { payedAmount: 0, movements: [{ transactionNum: '0', amount: '-5' }] };
  const debit = () => bank.movements.unshift({ transactionNum: `${bank.movements.length}`, amount: '-10' });
  const answer = async () => ({ movements: [...bank.movements] }) as unknown as MovementsPage;
  jest.spyOn(SavingAccountService, 'getMovements').mockImplementation(answer);
  const loan = () => ({ payedAmount: bank.payedAmount }) as Loan;
  jest.spyOn(LoanService, 'getLoansDetail').mockImplementation(async () => loan());
  const open = () => paymentSender({ account: { token: '' } as SavingAccount, loan: loan(), amount: 10 });

  /** Pays, and loses the answer. */
  async function pay(send: ReturnType<typeof open>, { arrives }: { arrives: boolean }) {
    jest.spyOn(LoanService, 'pay').mockImplementationOnce(
      likeOrder(async () => {
        if (arrives) bank.payedAmount += 10;
        if (arrives) debit();
        throw new ServiceError(0);
      }),
    );
    const told = send(null).then(
      () => 'done',
      ({ code }: ServiceError) => code,
    );
    await jest.advanceTimersByTimeAsync(15_000);
    return told;
  }
  const [first, second] = [open(), open()];
  await jest.advanceTimersByTimeAsync(1000);
  expect(await pay(first, { arrives: true })).toBe('done');
  debit();
  expect(await pay(second, { arrives: false })).toBe(LOST_ANSWER);
  jest.useRealTimers();
});
