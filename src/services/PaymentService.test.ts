import { HttpClient } from './http/HttpClient';
import { PaymentService } from './PaymentService';
import type { DebitedAccount, ServiceDebt, ServiceOrganization } from './PaymentService.types';

const account = { account: '1', currency: 'ARS' } as DebitedAccount;

test.each([
  ['WITHOUT_DEBT', 500, 500],
  ['WITHOUT_DEBT', undefined, 1000],
  ['WITH_INVOICE', 0, 1000],
  ['WITH_DEBT', 1000, 1000],
  ['WITH_DEBT', 500, undefined],
])(
  'for a bill of 1000 (%s) and a typed amount of %s, the payment is %s',
  async (paymentType, typed, paid) => {
    jest
      .spyOn(PaymentService, 'getSelectedOrganization')
      .mockResolvedValue({ paymentType } as ServiceOrganization);
    const post = jest.spyOn(HttpClient, 'securePost').mockReset();
    post.mockResolvedValue({ record: async () => ({}) } as never);
    const debt = { organizationCode: '7', amount: 1000 } as ServiceDebt;
    const payment = PaymentService.payService(debt, account, null, typed);
    if (paid === undefined) {
      await expect(payment).rejects.toMatchObject({ code: 'INVALID_AMOUNT' });
      return expect(post).not.toHaveBeenCalled();
    }
    await payment;
    expect(post.mock.calls[0]?.[1]).toMatchObject({ debt: { alternativeAmount: paid } });
  },
);
