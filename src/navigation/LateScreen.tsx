import { useEffect, useState } from 'react';

import type { LateCode, ScreenModule } from './LateCode';
import { LoadAgain } from './LoadAgain';
import { type LoadingLook, ScreenLoading } from './ScreenLoading';

type Props<ScreenProps> = { code: LateCode<ScreenProps>; look: LoadingLook; screen: ScreenProps };

/** Draws a screen, or what stands in its place until its code is there. */
export function LateScreen<ScreenProps extends object>({ code, look, screen }: Props<ScreenProps>) {
  const [state, setState] = useState<'loading' | 'failed' | ScreenModule<ScreenProps>>(
    code.module ?? 'loading',
  );
  useEffect(() => {
    if (state === 'loading') code.bring().then(setState, () => setState('failed'));
  }, [state, code]);

  if (state === 'loading') return <ScreenLoading {...look} />;
  if (state === 'failed') return <LoadAgain onPress={() => setState('loading')} />;
  return <state.default {...screen} />;
}
