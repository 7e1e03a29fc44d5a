import { ServiceError } from '@/services/http/ServiceError';
import type { PaymentHistoryItem } from '@/services/PaymentService.types';
import { PMCService } from '@/services/PMCService';
import type { PMCPaymentResult } from '@/services/PMCService.types';
import { likeOrder } from '@/utils/testing/likeOrder';

import { type BillOrder, billSender } from './billSender';

jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
// Pauses take no time, and requests for the bank's list never time out.
jest.mock('@/utils/wait', () => ({
  timeout: (ms: number) => (ms < 5000 ? Promise.resolve() : new Promise(() => undefined)),
}));

const company = { id: '103', name: 'Eléctrica Jacarandá', category: { id: '22' } };
const order = {
  organization: company,
  invoice: { amount: 500, client_id: '001002', company, invoice_id: '' },
  saves: false,
  secondFactor: null,
} as unknown as BillOrder;

beforeEach(() => {
  const account = { currency: 'ARS', number: '0123456', type: 'CA' };
  jest.spyOn(PMCService, 'login').mockResolvedValue({ client: { accounts: [account] } });
  jest.spyOn(PMCService, 'getHistory').mockResolvedValue({ results: [] });
});

test('a payment counts as made even if the answer lacks data for the receipt', async () => {
  const answer = { invoice: { customer_id: '1002' }, payment: { transaction_number: '77' } };
  jest.spyOn(PMCService, 'postPayment').mockResolvedValue(answer as PMCPaymentResult);

  const ticket = await billSender()(order);
  expect(ticket).toThrow();
});

test.each([
  ['in this confirmation', [undefined], []],
  ['before, and listed without the zeros of its number', [], [{ client_id: '1002', company }]],
])(
  'a bill can be paid though the network refuses to save its service twice: saved %s',
  async (_, accepted, accessions) => {
    const save = jest
      .spyOn(PMCService, 'subscription')
      .mockReset()
      .mockRejectedValue(new ServiceError(409, 'KNOWN'));
    for (const answer of accepted) save.mockResolvedValueOnce(answer);
    jest.spyOn(PMCService, 'getDebts_details').mockResolvedValue({ debts: [], accessions } as never);
    const payment = jest.spyOn(PMCService, 'postPayment');
    const pay = billSender();
    for (const _refused of accepted) {
      payment.mockRejectedValueOnce(new ServiceError(409, 'INSUFFICIENT_BALANCE'));
      await expect(pay({ ...order, saves: true })).rejects.toMatchObject({ code: 'INSUFFICIENT_BALANCE' });
    }
    payment.mockResolvedValue({ payment: { transaction_number: '79' } } as PMCPaymentResult);
    await expect(pay({ ...order, saves: true })).resolves.toBeDefined();
  },
);

test('a bill isn’t paid if its service can’t be saved', async () => {
  jest.spyOn(PMCService, 'subscription').mockReset().mockRejectedValue(new ServiceError(409, 'B44'));
  jest.spyOn(PMCService, 'getDebts_details').mockResolvedValue({ debts: [], accessions: [] });
  const payment = jest.spyOn(PMCService, 'postPayment').mockClear();
  await expect(billSender()({ ...order, saves: true })).rejects.toMatchObject({ code: 'B44' });
  expect(payment).not.toHaveBeenCalled();
});

test('a payment whose answer got lost is found, though the bank lists the client’s number without its zeros', async () => {
  const listed = {
    transactionNumber: '78',
    amount: 700,
    paymentService: { clientId: '1003' },
  } as PaymentHistoryItem;
  jest.spyOn(PMCService, 'postPayment').mockImplementation(
    likeOrder(async () => {
      jest.spyOn(PMCService, 'getHistory').mockResolvedValue({ results: [listed] });
      throw new ServiceError(0);
    }),
  );
  const invoice = { ...order.invoice, amount: 700, client_id: '001003' };
  await expect(billSender()({ ...order, invoice })).resolves.toBeDefined();
});
