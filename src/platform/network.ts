import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState as Report,
} from 'expo-network';

import { isInBackground, onAppState } from './appState';

export type NetworkState = { isConnected: boolean };

/**
 * How long a connection must stay lost or restored before the app is told. Android cuts apps in the background off from
 * the network, and still reports them as offline for a moment after they return.
 */
const LASTING_MS = 1000;

/** If the system can't tell, the phone counts as online: requests fail if it isn't. */
const read = ({ isConnected = true, type }: Report = {}): NetworkState => ({
  isConnected: isConnected || type === NetworkStateType.UNKNOWN,
});

/** Returns whether the phone is online. */
export const getNetworkState = (): Promise<NetworkState> =>
  getNetworkStateAsync()
    .catch(() => undefined)
    .then(read);

/** Calls `listener` after each change, but not in the background, where Android cuts apps off from the network. */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function tellLater(ask: () => Promise<NetworkState>) {
    clearTimeout(timer);
    timer = setTimeout(async () => {
      const state = await ask();
      if (!isInBackground()) listener(state);
    }, LASTING_MS);
  }
  const subscription = addNetworkStateListener((report) => tellLater(async () => read(report)));
  const stopWatching = onAppState((state) => state === 'active' && tellLater(getNetworkState));
  return () => {
    clearTimeout(timer);
    subscription.remove();
    stopWatching();
  };
}
