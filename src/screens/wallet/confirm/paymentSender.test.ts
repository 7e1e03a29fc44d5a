import { ServiceError } from '@/services/http/ServiceError';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { likeOrder } from '@/utils/testing/likeOrder';

import { paymentSender } from './paymentSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));

test('a payment that the bank answers without an id, but lists, is under way while all checks fail', async () => {
  jest.useFakeTimers();
  const tickets: ModoPaymentResult[] = [];
  jest.spyOn(ModoService, 'getMovements').mockImplementation(async () => ({ tickets: [...tickets] }));
  jest.spyOn(ModoService, 'checkPayment').mockRejectedValue(new ServiceError(0));
  jest.spyOn(ModoService, 'createPayment').mockImplementation(
    likeOrder(async () => {
      const answer = { status: 'PENDING', merchant_name: 'Feria' } as ModoPaymentResult;
      tickets.push({ ...answer, bank_payment_id: 'p1' });
      return answer;
    }),
  );
  const paid = paymentSender(
    'Feria',
    'token',
  )({ qr: 'code', accessToken: 'token', payment_method: { type: 'ACCOUNT' } });
  await jest.runAllTimersAsync();
  expect(await paid).toMatchObject({ status: 'PENDING' });
  expect(ModoService.checkPayment).toHaveBeenCalledWith({ bankPaymentId: 'p1', accessToken: 'token' });
  jest.useRealTimers();
});
