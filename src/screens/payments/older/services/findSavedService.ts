import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';

type Wanted = Pick<ServiceDebt, 'organizationCode' | 'clientId'>;

/** Loads the customer's saved service at an organization; `undefined` when there is none. */
export async function findSavedService({ organizationCode, clientId }: Wanted) {
  const saved = await PaymentService.getServices();
  return saved.find((each) => each.organizationCode === organizationCode && each.clientId === clientId);
}
