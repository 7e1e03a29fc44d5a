import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { SubeService } from '@/services/SubeService';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

/** Returns a notice that only has a title: the bank's text, or a default. */
const plainNotice = (text: string) => ({ title: text || getText('alertError.subtitle'), body: '' });

/**
 * Loads the saved cards and the past loads. A new card can be loaded without either. If the bank has the feature switched
 * off, says so and calls `leave`.
 */
export function useSubeHome({ leave }: { leave: () => void }) {
  const isOpen = useFlowGate(
    FlowTypes.SUBE,
    ({ title, body }) => showMessageInfo(body, title, leave),
    plainNotice,
  );
  const cards = useUnlessLate(useAnswer({ isOptional: true, ask: SubeService.getCards }));
  const loads = useAnswer({ isOptional: true, ask: SubeService.getLoadedCards });
  return { cards, loads, loading: isOpen === undefined || cards.loading || loads.loading };
}
