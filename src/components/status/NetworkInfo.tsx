import { useEffect, useLayoutEffect, useRef } from 'react';

import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { getNetworkState, type NetworkState, onNetworkChange } from '@/platform/network';

import { NetworkBanner } from './NetworkBanner';
import { changeNetworkState, useConnection } from './networkState';

/** Where the hidden banner is. It is also transparent: under a high status bar, its lower edge would be visible. */
const AWAY = { y: -200, opacity: 0 };
const FAREWELL_MS = 3000;

function take(state: NetworkState): void {
  changeNetworkState(({ connection }) => {
    if (!state.isConnected) return { connection: 'lost' };
    return { connection: connection === 'lost' ? 'back' : connection };
  });
}

/** The banner over every screen, which shows while the connection is lost and for a moment after it is back. */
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
