import { FlowTypes } from '@/constants/FlowTypes';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { SavingAccountService } from '@/services/SavingAccountService';
import { SubeService } from '@/services/SubeService';
import { showMessageInfo } from '@/utils/showMessageInfo';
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
  const isOpen = useFlowGate(FlowTypes.SUBE, ({ title, body }) => showMessageInfo(body, title, leave));
  const { answer, loading, askAgain } = useAnswer({
    about: 'loads',
    ask: loadLists,
  });
  return { loads: answer, loading: loading || isOpen === undefined, askAgain };
}
