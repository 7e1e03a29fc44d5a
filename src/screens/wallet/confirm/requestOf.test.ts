import type { ModoInstallment, ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';

import { requestOf } from './requestOf';

test.each([
  ['several installments, as the wallet sent them', { quantity: 13, amount: 400, real_quantity: 3 }, true],
  ['a single payment without a plan', { quantity: 1, amount: 1200, real_quantity: 1 }, false],
])('a payment to a shop asks for %s', (_, installments: ModoInstallment, isSent) => {
  const payment = {
    paymentDetails: { status: 'CLOSED', total_amount: 1200, installments } as ModoQrDetails,
    qr: 'code',
    method: { kind: 'CREDIT' as const, id: '1111', active: true },
    plan: { installments, total_amount: 1200 } as ModoInstallmentPlan,
  };
  const { installment } = requestOf(payment, { accessToken: '', cvv: '1234', cbu: undefined });
  expect(installment).toEqual(isSent ? installments : undefined);
});
