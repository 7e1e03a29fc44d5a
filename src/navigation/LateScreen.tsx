import { useEffect, useState } from 'react';

import { leaveOldRelease } from '@/platform/updates';
import { isOrdering } from '@/store/ordersOnTheWay';
import { currentPage } from '@/utils/currentPage';

import type { LateCode, ScreenModule } from './LateCode';
import { LoadAgain } from './LoadAgain';
import { type LoadingLook, ScreenLoading } from './ScreenLoading';

type Props<ScreenProps> = { code: LateCode<ScreenProps>; look: LoadingLook; screen: ScreenProps };

/** Shows a screen once its code is loaded. Before that a placeholder, after a failure a page with a retry button. */
export function LateScreen<ScreenProps extends object>({ code, look, screen }: Props<ScreenProps>) {
  const [state, setState] = useState<'loading' | 'failed' | ScreenModule<ScreenProps>>(
    code.module ?? 'loading',
  );
  useEffect(() => {
    code.bring().then(setState, () => setState('failed'));
  }, [code]);

  async function retry() {
    const page = currentPage();
    const isWaiting = () => currentPage() === page && !isOrdering();
    setState('loading');
    try {
      setState(await code.bring());
    } catch {
      if (!(await leaveOldRelease(isWaiting))) setState('failed');
    }
  }

  if (state === 'loading') return <ScreenLoading {...look} />;
  if (state === 'failed') return <LoadAgain onPress={retry} />;
  return <state.default {...screen} />;
}
