import type { FlowType } from '@/constants/FlowTypes';
import { useAnswer } from '@/utils/useAnswer';

import type { FlowNotice, PlainNotice } from './noticeOf';
import { whyClosed } from './whyClosed';

/**
 * Whether the bank offers a feature; `undefined` until known. For the feature's first page, so that links are checked,
 * too. If it is off, `onClosed` runs at each visit: it tells the customer why and leaves the page.
 */
export function useFlowGate(
  flowType: FlowType,
  onClosed: (notice: FlowNotice) => void,
  plain?: PlainNotice,
): boolean | undefined {
  const { answer } = useAnswer({
    about: flowType,
    everyVisit: true, // the bank may switch the feature off between two visits
    ask: async () => ({ notice: await whyClosed(flowType, plain) }),
    onFirst({ notice }) {
      if (notice) onClosed(notice);
    },
  });
  return answer && !answer.notice;
}
