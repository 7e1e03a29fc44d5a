import { FlowTypes } from '@/constants/FlowTypes';
import { noticeOf } from '@/services/flowStatus/noticeOf';
import { SavingAccountService } from '@/services/SavingAccountService';
import { SubeService } from '@/services/SubeService';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useAnswer } from '@/utils/useAnswer';

import { loadOpenFlow } from '../../loadOpenFlow';

async function loadLists() {
  const [loads, subes] = await Promise.all([
    SubeService.getLoadedCards(),
    SubeService.getCards(),
    SavingAccountService.getSavingsAccount(), // the store keeps them
  ]);
  AppActions.setSubes({ subes });
  return loads;
}

/** Past loads, saved cards and fresh balances, or the bank's word that none of it is offered now. */
export function useSubeHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: '',
    ask: () => loadOpenFlow({ type: FlowTypes.SUBE, noticeOf, leave }, loadLists()),
    onFailure: showGenericError,
  });
  return { loads: answer, loading, askAgain };
}
