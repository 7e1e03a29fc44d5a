import { useEffect, useEffectEvent, useRef } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';

const ask = async () =>
  (await FlowStatusService.isFlowEnabled(FlowTypes.MANUAL_OB)).flowStatusType === 'ENABLED';

/** Whether people of the bank look at new accounts. Asked once, early; who needs the answer waits for it. */
export function useManualOBFlowStatus() {
  const answer = useRef<Promise<boolean>>(undefined);
  function checkManualOBStatus(): Promise<boolean> {
    answer.current ??= ask();
    return answer.current;
  }
  const start = useEffectEvent(() => void checkManualOBStatus());
  useEffect(() => start(), []);
  return { checkManualOBStatus };
}
