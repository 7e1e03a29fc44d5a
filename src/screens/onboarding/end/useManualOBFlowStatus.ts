import { useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';

const ask = async () => !(await whyClosed(FlowTypes.MANUAL_OB));

/**
 * Checks whether the bank's staff reviews new accounts. The first call is sent early, so that nobody waits for a "no".
 * A failed call counts as "yes", so a "yes" is checked again before the applicant is told to wait for an e-mail.
 */
export function useManualOBFlowStatus() {
  const [early] = useState(ask);
  return { checkManualOBStatus: async () => (await early) && ask() };
}
