import { changeSender } from '@/services/changeSender';
import { PMCService } from '@/services/PMCService';
import type { PMCAccession, PMCClient } from '@/services/PMCService.types';
import { getClient } from '@/services/pmc/getClient';
import { PMCConstants } from '@/services/pmc/PMCConstants';
import { isSameNumber } from '@/utils/texts';

import { loadDebts } from './loadDebts';

type Subscription = PMCAccession & {
  /** Whether to save the service, or to remove it. */
  saves: boolean;
  client?: Omit<PMCClient, 'terminal'>;
};

export async function isSubscribed({ company, client_id }: PMCAccession): Promise<boolean> {
  const accessions = (await loadDebts())?.accessions ?? [];
  return accessions.some((each) => isSameNumber(each.client_id, client_id) && each.company.id === company.id);
}

/** Saves a service for the customer, or removes it. Repeating that does no harm. */
export const subscribe = (subscription: Subscription): Promise<void> =>
  changeSender({
    send: ({ company, client_id, saves, client = getClient() }: Subscription) =>
      PMCService.subscription({
        ...client,
        company_id: company.id,
        client_id,
        subscription_type: saves ? PMCConstants.ADD_SERVICE : PMCConstants.REMOVE_SERVICE,
        description: '',
      }),
    isDone: async (wanted) => (await isSubscribed(wanted)) === wanted.saves,
  })(subscription);
