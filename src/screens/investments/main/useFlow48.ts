import { useEffect, useState } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';

/** Whether trades settled in a day are available. `true` until the bank says otherwise. */
export function useFlow48(): boolean {
  const [isEnabled, setEnabled] = useState(true);
  useEffect(() => {
    void whyClosed(FlowTypes.DOLAR_MEP_48).then((notice) => setEnabled(!notice));
  }, []);
  return isEnabled;
}
