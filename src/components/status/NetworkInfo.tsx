import { useEffect, useLayoutEffect, useRef } from 'react';

import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { getNetworkState, type NetworkState, onNetworkChange } from '@/platform/network';

import { NetworkBanner } from './NetworkBanner';
import { changeNetworkState, useConnection } from './networkState';

/** Under a deep status bar the way up alone would leave its lower edge on show. */
const AWAY = { y: -200, opacity: 0 };
const FAREWELL_MS = 3000;

function take(state: NetworkState): void {
  changeNetworkState(({ connection }) => {
    if (!state.isConnected) return { connection: 'lost' };
    return { connection: connection === 'lost' ? 'back' : connection };
  });
}

/** Tells over every screen that the connection is gone, and for a moment that it is back. */
export function NetworkInfo() {
  const connection = useConnection();
  const banner = useRef<MovableHandle>(null);
  const shown = connection !== 'fine';

  useEffect(() => {
    void getNetworkState().then(take);
    return onNetworkChange(take);
  }, []);

  useEffect(() => {
    if (connection !== 'back') return;
    const timer = setTimeout(() => changeNetworkState(() => ({ connection: 'fine' })), FAREWELL_MS);
    return () => clearTimeout(timer);
  }, [connection]);

  useLayoutEffect(() => banner.current?.travel(shown ? HOME : AWAY, 300, shown ? 'enter' : 'leave'), [shown]);

  return <NetworkBanner handle={banner} start={AWAY} />;
}
