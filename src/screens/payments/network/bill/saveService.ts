import { PMCService } from '@/services/PMCService';
import type { PMCClient, PMCCompany } from '@/services/PMCService.types';
import { getClient } from '@/services/pmc/getClient';
import { PMCConstants } from '@/services/pmc/PMCConstants';

/** Keeps a service among the customer's own. Saving it again changes nothing. */
export const saveService = (
  { id }: PMCCompany,
  client_id: string,
  client: Omit<PMCClient, 'terminal'> = getClient(),
): Promise<void> =>
  PMCService.subscription({
    ...client,
    company_id: id,
    client_id,
    subscription_type: PMCConstants.ADD_SERVICE,
    description: '',
  });
