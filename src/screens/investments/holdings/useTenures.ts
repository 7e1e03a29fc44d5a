import { DollarMepService } from '@/services/DollarMepService';
import type { MepAccountState } from '@/services/DollarMepService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { reloadAccounts } from '@/services/reloadAccounts';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { useAnswer } from '@/utils/useAnswer';

import { groupTenures } from './groupTenures';

/** Loads the dollars that are on their way to the customer's account. */
export function useTenures(mep: MepAccountState) {
  const account = mep.raw?.accountNumber;
  async function ask() {
    if (!account) throw new ServiceError(undefined);
    void reloadAccounts(); // holdings that have left the list are in the balance now
    return groupTenures(await DollarMepService.getTenureOrNone(account));
  }
  const { answer, loading, askAgain } = useAnswer({
    about: account,
    isOptional: true,
    ask,
    onFailure: tellLoadFailure,
  });
  return { tenures: answer, loadingTenures: loading, refreshTenures: askAgain };
}
