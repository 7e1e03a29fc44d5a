import { FlowTypes } from '@/constants/FlowTypes';
import { isOffered } from '@/services/flowStatus/isOffered';
import { loadOpenFlow } from '@/services/flowStatus/loadOpenFlow';
import { SavingAccountService } from '@/services/SavingAccountService';
import { SubeService } from '@/services/SubeService';
import { useAnswer } from '@/utils/useAnswer';

async function loadLists() {
  const [loads] = await Promise.all([
    SubeService.getLoadedCards(),
    SavingAccountService.getSavingsAccount(), // the store keeps them
  ]);
  return loads;
}

/** Past loads and fresh balances, or the bank's word that none of it is offered now. */
export function useSubeHome({ leave }: { leave: () => void }) {
  const { answer, loading, askAgain } = useAnswer({
    about: 'loads',
    ask: () => loadOpenFlow(isOffered(FlowTypes.SUBE, leave), loadLists()),
  });
  return { loads: answer, loading, askAgain };
}
