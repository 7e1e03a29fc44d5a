import { useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';

const ask = async () => !(await whyClosed(FlowTypes.MANUAL_OB));

/**
 * Whether people of the bank look at new accounts. Asked early, so that nobody has to wait for a no. A question that
 * fails counts as a yes: before somebody is sent to wait for a mail, it is asked again.
 */
export function useManualOBFlowStatus() {
  const [early] = useState(ask);
  return { checkManualOBStatus: async () => (await early) && ask() };
}
