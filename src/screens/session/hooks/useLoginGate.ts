import { useRef } from 'react';

import { FlowTypes } from '@/constants/FlowTypes';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { VersionStatus } from '@/services/VersionService';

import type { ShowNotice } from '../LoginNotice';
import { useCheckVersion } from './useCheckVersion';

/** Whether a login may start: not at all, only when the customer presses a button, or also by itself. */
export type LoginGate = 'closed' | 'manual' | 'automatic';

/** Asks the bank whether this version may be used and logins are switched on. All logins wait for the answer. */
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
    if (status === 'failed') {
      // The version check failed, which stops this login. The next one may start without the check.
      asked.current = Promise.resolve('manual');
      return 'closed';
    }
    if (status === VersionStatus.blocked) return 'closed';
    if (status !== VersionStatus.authorized && status !== 'late') return 'manual';
    if (!(await checkLoginStatus())) {
      asked.current = undefined; // a link may hide the notice, so the next login asks again
      return 'closed';
    }
    return status === 'late' ? 'manual' : 'automatic';
  }

  function askGate(): Promise<LoginGate> {
    asked.current ??= ask();
    return asked.current;
  }

  return { update, askGate };
}
