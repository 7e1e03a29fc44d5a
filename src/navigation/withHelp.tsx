import { type ComponentType, useEffect, useState } from 'react';

import { TooltipService } from '@/services/TooltipService';

import { LoadAgain } from './LoadAgain';
import { ScreenLoading } from './ScreenLoading';

/** Wraps a screen with a legal text to accept. It opens once the bank's texts are loaded, so that customers can read it. */
export const withHelp = <Props extends object>(Screen: ComponentType<Props>) =>
  function HelpedScreen(props: Props) {
    const [state, setState] = useState<'loading' | 'failed' | 'there'>(() =>
      TooltipService.isLoaded() ? 'there' : 'loading',
    );
    useEffect(() => {
      if (state !== 'loading') return;
      TooltipService.need().then(
        () => setState('there'),
        () => setState('failed'),
      );
    }, [state]);

    if (state === 'loading') return <ScreenLoading ground="blue" />;
    if (state === 'failed') return <LoadAgain onPress={() => setState('loading')} />;
    return <Screen {...props} />;
  };
