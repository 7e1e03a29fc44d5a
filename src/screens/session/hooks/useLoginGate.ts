import { useRef } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { VersionStatus } from '@/services/VersionService';

import type { ShowNotice } from '../LoginNotice';
import { useCheckVersion } from './useCheckVersion';

/** Whether a login may begin: not at all, at the customer's press, or by itself. */
export type LoginGate = 'closed' | 'manual' | 'automatic';

/** The bank's word on this version and on the login as such. It is asked once; whoever is faster waits for it. */
export function useLoginGate(showNotice: ShowNotice) {
  const { update, checkVersion } = useCheckVersion(showNotice);
  const asked = useRef<Promise<LoginGate>>(undefined);

  async function checkLoginStatus(): Promise<boolean> {
    const isClosed = await whyClosed(FlowTypes.LOGIN);
    if (isClosed) showNotice('disabledLogin');
    return !isClosed;
  }

  async function ask(): Promise<LoginGate> {
    const status = await checkVersion();
    if (!status) {
      // Who waited for the answer reads why there is none. They may still try.
      asked.current = Promise.resolve('manual');
      return 'closed';
    }
    if (status === VersionStatus.blocked) return 'closed';
    if (status !== VersionStatus.authorized) return 'manual';
    return (await checkLoginStatus()) ? 'automatic' : 'closed';
  }

  function askGate(): Promise<LoginGate> {
    asked.current ??= ask();
    return asked.current;
  }

  return { update, askGate };
}
