import { PMCService } from '@/services/PMCService';
import type { PMCPaymentResult } from '@/services/PMCService.types';

import { type BillOrder, billSender } from './billSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
// Pauses take no time, and requests for the bank's list never time out.
jest.mock('@/utils/wait', () => ({
  timeout: (ms: number) => (ms < 5000 ? Promise.resolve() : new Promise(() => undefined)),
}));

const company = { id: '103', name: 'Eléctrica Jacarandá', category: { id: '22' } };
const order = {
  organization: company,
  invoice: { amount: 500, client_id: '1002', company, invoice_id: '' },
  saves: false,
  secondFactor: null,
} as unknown as BillOrder;

test('a payment counts as made even if the answer lacks data for the receipt', async () => {
  const account = { currency: 'ARS', number: '0123456', type: 'CA' };
  jest.spyOn(PMCService, 'login').mockResolvedValue({ client: { accounts: [account] } });
  jest.spyOn(PMCService, 'getHistory').mockResolvedValue({ results: [] });
  const answer = { invoice: { customer_id: '1002' }, payment: { transaction_number: '77' } };
  jest.spyOn(PMCService, 'postPayment').mockResolvedValue(answer as PMCPaymentResult);

  const ticket = await billSender()(order);
  expect(ticket).toThrow();
});
