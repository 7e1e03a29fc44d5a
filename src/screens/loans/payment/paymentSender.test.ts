import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { LoanService } from '@/services/LoanService';
import type { Loan } from '@/services/LoanService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { MovementsPage, SavingAccount } from '@/services/SavingAccountService.types';
import { ask } from '@/utils/ask';
import { ARRIVAL_MS } from '@/utils/bankNews';
import { likeOrder } from '@/utils/testing/likeOrder';

import { paymentSender } from './paymentSender';

jest.mock('@/utils/ask', () => ({ ask: jest.fn(async () => true) }));
jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

test('a shop’s debit between two later payments doesn’t pass for a payment that never arrived', async () => {
  jest.useFakeTimers();
  const bank = { isDown: false, payedAmount: 0, movements: [{ transactionNum: '0', amount: '-5' }] };
  const debit = () => bank.movements.unshift({ transactionNum: `${bank.movements.length}`, amount: '-10' });
  jest.spyOn(SavingAccountService, 'getMovements').mockImplementation(async () => {
    if (bank.isDown) throw new ServiceError(500);
    return { movements: [...bank.movements] } as unknown as MovementsPage;
  });
  const loan = () => ({ payedAmount: bank.payedAmount }) as Loan;
  jest.spyOn(LoanService, 'getLoansDetail').mockImplementation(async () => loan());
  const pay = jest.spyOn(LoanService, 'pay');
  const open = () => paymentSender({ account: { token: '' } as SavingAccount, loan: loan(), amount: 10 });

  /** Pays on a new page. The answer gets lost, and the bank lists nothing until then. */
  async function payOnce(arrives: boolean) {
    pay.mockImplementationOnce(
      likeOrder(async () => {
        bank.isDown = false;
        if (arrives) bank.payedAmount += 10;
        if (arrives) debit();
        throw new ServiceError(0);
      }),
    );
    const send = open();
    await jest.advanceTimersByTimeAsync(1000);
    bank.isDown = true;
    const told = send(null).then(
      () => 'done',
      ({ code }: ServiceError) => code,
    );
    await jest.advanceTimersByTimeAsync(15_000);
    return told;
  }
  expect(await payOnce(false)).toBe(LOST_ANSWER);
  await jest.advanceTimersByTimeAsync(ARRIVAL_MS);
  expect(await payOnce(true)).toBe('done');
  debit();
  expect(await payOnce(true)).toBe('done');
  await open().isWanted();
  expect(ask).toHaveBeenLastCalledWith(
    expect.objectContaining({ text: expect.stringMatching(/todavía no sabemos si se hizo/) }),
  );
  jest.useRealTimers();
});
