import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';

type Wanted = Pick<ServiceDebt, 'organizationCode' | 'clientId'>;

/** The customer's own service at an organization, as the bank has it by now. */
export async function findSavedService({ organizationCode, clientId }: Wanted) {
  const saved = await PaymentService.getServices();
  return saved.find((each) => each.organizationCode === organizationCode && each.clientId === clientId);
}
