import { useEffect, useRef, useState } from 'react';

import { leaveOldRelease } from '@/platform/updates';
import { isOrdering } from '@/store/ordersOnTheWay';

import type { LateCode, ScreenModule } from './LateCode';
import { LoadAgain } from './LoadAgain';
import { type LoadingLook, ScreenLoading } from './ScreenLoading';

type Props<ScreenProps> = { code: LateCode<ScreenProps>; look: LoadingLook; screen: ScreenProps };

/** Shows a screen once its code is loaded. Before that a placeholder, after a failure a page with a retry button. */
export function LateScreen<ScreenProps extends object>({ code, look, screen }: Props<ScreenProps>) {
  const [state, setState] = useState<'loading' | 'failed' | ScreenModule<ScreenProps>>(
    code.module ?? 'loading',
  );
  const hasFailed = useRef(false);
  useEffect(() => {
    async function fail() {
      const isRetry = hasFailed.current;
      hasFailed.current = true;
      // A page that is about to reload shows no error.
      if (!isRetry || isOrdering() || !(await leaveOldRelease())) setState('failed');
    }
    if (state === 'loading') code.bring().then(setState, fail);
  }, [state, code]);

  if (state === 'loading') return <ScreenLoading {...look} />;
  if (state === 'failed') return <LoadAgain onPress={() => setState('loading')} />;
  return <state.default {...screen} />;
}
