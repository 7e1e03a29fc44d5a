import { DebinQRService } from '@/services/DebinQRService';
import type { PaymentStatus } from '@/services/DebinQRService.types';

import { followPayment } from './followPayment';

const LOST = undefined;

test.each([
  [['CREDITED'], 'paid', 1],
  [['PERSISTED', LOST, 'CREDITED'], 'paid', 3],
  [['IN_PROCESS', 'CREDIT_ERROR'], 'refunded', 2],
  [['SOMETHING_NEW'], 'refused', 1],
  [['', 'CREDITED'], 'paid', 2],
  [['INITIATED', 'IN_PROCESS', LOST, 'IN_PROCESS', 'CREDITED'], 'pending', 4],
])('a payment with the statuses %s ends as %s', async (statuses, outcome, checks) => {
  jest.useFakeTimers();
  const answers = [...statuses];
  const ask = jest.spyOn(DebinQRService, 'getPaymentStatus').mockImplementation(async () => {
    const coelsaStatus = answers.shift();
    if (coelsaStatus === LOST) throw new Error('No answer');
    return { coelsaStatus: (coelsaStatus || undefined) as PaymentStatus };
  });
  ask.mockClear();
  const followed = followPayment('1', () => undefined);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await followed).toBe(outcome);
  expect(ask).toHaveBeenCalledTimes(checks);
  jest.useRealTimers();
});
