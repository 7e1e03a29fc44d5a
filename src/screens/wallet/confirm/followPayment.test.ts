import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';

import { followPayment } from './followPayment';

const payment = (status: string) => ({ status, bank_payment_id: 'p1' }) as ModoPaymentResult;

test.each([
  ['approved at once', ['APPROVED'], 'APPROVED', 0, 0],
  ['approved by the third check', ['PENDING', 'PENDING', 'IN_PROCESS', 'APPROVED'], 'APPROVED', 3, 10_000],
  ['refused late', ['PENDING', 'REJECTED'], 'REJECTED', 1, 4000],
  ['of which only the name is known', [undefined, 'APPROVED'], 'APPROVED', 1, 4000],
  ['approved after a check that failed', ['PENDING', 'lost', 'APPROVED'], 'APPROVED', 2, 7000],
  ['that never ends', Array(12).fill('PENDING'), 'PENDING', 8, 60_000],
])('a payment %s', async (_, statuses, end, checks, duration) => {
  jest.useFakeTimers();
  const [first, ...later] = statuses;
  const ask = jest.spyOn(ModoService, 'checkPayment').mockImplementation(async () => {
    const status = later.shift();
    if (status === 'lost') throw new Error('no answer');
    return payment(status);
  });
  ask.mockClear();
  const begun = Date.now();
  const followed = followPayment({ id: 'p1', answer: first && payment(first) }, 'token').then((last) => ({
    status: last?.status,
    duration: Date.now() - begun,
  }));
  await jest.advanceTimersByTimeAsync(100_000);
  expect(await followed).toEqual({ status: end, duration });
  expect(ask).toHaveBeenCalledTimes(checks);
  jest.useRealTimers();
});
