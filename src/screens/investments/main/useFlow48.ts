import { useEffect, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';

/** Whether one can trade with settlement in a day. Until the bank says no, one can. */
export function useFlow48(): boolean {
  const [isEnabled, setEnabled] = useState(true);
  useEffect(() => {
    void whyClosed(FlowTypes.DOLAR_MEP_48).then((notice) => setEnabled(!notice));
  }, []);
  return isEnabled;
}
