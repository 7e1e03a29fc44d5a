import type { FlowType } from '@/constants/FlowTypes';
import { useAnswer } from '@/utils/useAnswer';

import type { FlowNotice } from './noticeOf';
import { whyClosed } from './whyClosed';

/**
 * Whether the bank offers a feature, for its first page, so that links meet it, too; nothing until that is known.
 * `onClosed` tells why not, at each visit, and leads away.
 */
export function useFlowGate(flowType: FlowType, onClosed: (notice: FlowNotice) => void): boolean | undefined {
  const { answer } = useAnswer({
    about: flowType,
    everyVisit: true, // it can be switched off meanwhile
    ask: async () => ({ notice: await whyClosed(flowType) }),
    onFirst({ notice }) {
      if (notice) onClosed(notice);
    },
  });
  return answer && !answer.notice;
}
