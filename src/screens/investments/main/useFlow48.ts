import { useEffect, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { FlowStatusService } from '@/services/FlowStatusService';

/** Whether one can trade with settlement in a day. Until the bank says no, one can. */
export function useFlow48(): boolean {
  const [isEnabled, setEnabled] = useState(true);
  useEffect(() => {
    void FlowStatusService.isFlowEnabled(FlowTypes.DOLAR_MEP_48).then(({ flowStatusType }) =>
      setEnabled(flowStatusType === 'ENABLED'),
    );
  }, []);
  return isEnabled;
}
