import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { SubeService } from '@/services/SubeService';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';

/** Returns a notice that only has a title: the bank's text, or a default. */
const plainNotice = (text: string) => ({ title: text || getText('alertError.subtitle'), body: '' });

/** Returns the past loads. If the bank has the feature switched off, says so and calls `leave`. */
export function useSubeHome({ leave }: { leave: () => void }) {
  const isOpen = useFlowGate(
    FlowTypes.SUBE,
    ({ title, body }) => showMessageInfo(body, title, leave),
    plainNotice,
  );
  const { answer, loading, askAgain } = useAnswer({ about: 'loads', ask: SubeService.getLoadedCards });
  return { loads: answer, loading: loading || isOpen === undefined, askAgain };
}
