import { carefulSender } from '@/services/carefulSender';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { paymentIdOf } from '@/services/paymentIdOf';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

export type ServiceOrder = {
  service: ServiceDebt;
  account: SavingAccount;
  /** The amount that the customer typed. Default: what is due. */
  amount?: number | undefined;
  /** Whether to save the service for the customer. */
  saves: boolean;
  secondFactor: SecondFactorToken | null;
};

/** Saves the service. Never fails, so that the payment goes on in any case. */
const save = ({ service, account }: ServiceOrder) =>
  PaymentService.addService({ code: service.organizationCode }, service.clientId, account).catch(
    () => undefined,
  );

/** Returns a function that pays the service of one confirmation, once, and returns the bank's record of the payment. */
export const serviceSender = () =>
  carefulSender({
    kind: 'service',
    prepare: async (order) => order.saves && save(order),
    send: ({ service, account, amount, secondFactor }: ServiceOrder) =>
      PaymentService.payService(service, account, secondFactor, amount),
    idIn: (payment) => payment.transactionNumber && paymentIdOf(payment),
    list: async () => (await PaymentService.getHistory({ page: 1, pageSize: 15 })).results,
    idOf: paymentIdOf,
    isSame: ({ amount: paid, paymentService }, { service, amount }) =>
      paid === (amount || service.amount) &&
      paymentService.clientId === service.clientId &&
      paymentService.organizationCode === service.organizationCode,
    retryCodes: ['SERVICE_PAYMENT_DUPLICATED_PAYMENT', 'INVOICE_ALREADY_PAID'],
    tell: ({ answer, entry }) => answer ?? entry,
  });
