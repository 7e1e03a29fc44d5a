import { type ComponentType, useEffect, useState } from 'react';

import { TooltipService } from '@/services/TooltipService';
import type { SessionHelp } from '@/store/SessionHelp';
import SessionStore from '@/store/SessionStore';

import { LoadAgain } from './LoadAgain';
import { ScreenLoading } from './ScreenLoading';

/** Wraps a screen with a legal text to accept. It opens once the text is loaded, so that the customer can read it. */
export const withHelp = <Props extends object>(
  Screen: ComponentType<Props>,
  read: (help: SessionHelp) => string | undefined,
) =>
  function HelpedScreen(props: Props) {
    const [state, setState] = useState<'loading' | 'failed' | 'there'>(() =>
      read(SessionStore.help) ? 'there' : 'loading',
    );
    useEffect(() => {
      if (state !== 'loading') return;
      TooltipService.need(read).then(
        () => setState('there'),
        () => setState('failed'),
      );
    }, [state]);

    if (state === 'loading') return <ScreenLoading ground="blue" />;
    if (state === 'failed') return <LoadAgain onPress={() => setState('loading')} />;
    return <Screen {...props} />;
  };
