import { ServiceError } from '@/services/http/ServiceError';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';

import { followPayment } from './followPayment';

const payment = (status: string) => ({ status, bank_payment_id: 'p1' }) as ModoPaymentResult;

test.each([
  ['that is approved at once isn’t checked again', ['APPROVED'], 'APPROVED', 0, 0],
  ['is checked until approved', ['PENDING', 'PENDING', 'IN_PROCESS', 'APPROVED'], 'APPROVED', 3, 10_000],
  ['is checked until refused', ['PENDING', 'REJECTED'], 'REJECTED', 1, 4000],
  ['whose answer got lost is checked until it is approved', [undefined, 'APPROVED'], 'APPROVED', 1, 4000],
  ['is checked again after a check has failed', ['PENDING', 'lost', 'APPROVED'], 'APPROVED', 2, 7000],
  ['is checked again after a check that hangs', ['PENDING', 'hangs', 'APPROVED'], 'APPROVED', 2, 15_000],
  ['ends when a check is refused with its reason', ['PENDING', '409 INSUFFICIENT_FUNDS'], 409, 1, 4000],
  [
    'is checked again after an error that says nothing of it',
    ['PENDING', '409 GENERIC_ERROR', '409 TOKEN_EXPIRED', '409 QR_ALREADY_PROCESSED', 'APPROVED'],
    'APPROVED',
    4,
    20_000,
  ],
  ['still counts as pending after a minute', Array(12).fill('PENDING'), 'PENDING', 8, 60_000],
])('a payment %s', async (_, statuses, end, checks, duration) => {
  jest.useFakeTimers();
  const [first, ...later] = statuses;
  const ask = jest.spyOn(ModoService, 'checkPayment').mockImplementation(async () => {
    const status = later.shift();
    if (status === 'lost') throw new Error('no answer');
    if (status === 'hangs') return new Promise(() => undefined);
    if (status?.startsWith('409 ')) {
      throw new ServiceError(409, '', '', { internal_code: status.slice(4) });
    }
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
