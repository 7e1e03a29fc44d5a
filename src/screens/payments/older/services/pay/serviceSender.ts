import { carefulSender } from '@/services/carefulSender';
import { PaymentService } from '@/services/PaymentService';
import type { PaymentHistoryItem, ServiceDebt } from '@/services/PaymentService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';

export type ServiceOrder = {
  service: ServiceDebt;
  account: SavingAccount;
  /** Typed by the customer; without it, what is due. */
  amount?: number | undefined;
  /** The service is to be kept among the customer's own. */
  saves: boolean;
  secondFactor: SecondFactorToken | null;
};

const nameOf = ({ transactionNumber }: PaymentHistoryItem) => String(transactionNumber);

/** A service that can't be saved is paid all the same. */
const save = ({ service, account }: ServiceOrder) =>
  PaymentService.addService({ code: service.organizationCode }, service.clientId, account).catch(
    () => undefined,
  );

/** Pays the service of one confirmation, once, and gives the bank's record of it. */
export function serviceSender() {
  const made = new Map<string, PaymentHistoryItem>();
  const remember = (payment: PaymentHistoryItem) => made.set(nameOf(payment), payment);
  return carefulSender({
    kind: 'service',
    prepare: async (order) => order.saves && save(order),
    async send({ service, account, amount, secondFactor }: ServiceOrder) {
      const payment = await PaymentService.payService(service, account, secondFactor, amount);
      remember(payment);
      return nameOf(payment);
    },
    nameIn: (name) => name,
    async list() {
      const { results } = await PaymentService.getHistory({ page: 1, pageSize: 15 });
      results.forEach(remember);
      return results;
    },
    nameOf,
    isSame: ({ amount: paid, paymentService }, { service, amount }) =>
      paid === (amount || service.amount) &&
      paymentService.clientId === service.clientId &&
      paymentService.organizationCode === service.organizationCode,
    tell: (name = '') => made.get(name),
  });
}
