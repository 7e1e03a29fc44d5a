import { useSyncExternalStore } from 'react';

type NetworkState = {
  connection: 'fine' | 'lost' | 'back';
  /** The lower edges of the visible headers, below which the banner shows. There may be two while pages change. */
  headers: readonly number[];
};

let state: NetworkState = { connection: 'fine', headers: [] };
const listeners = new Set<() => void>();

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Returns the state that the banners of the root and of open modals share. */
export const useNetworkState = () => useSyncExternalStore(listen, () => state);

/** Returns only the connection, so that its users don't render again whenever a header comes or goes. */
export const useConnection = () => useSyncExternalStore(listen, () => state.connection);

export function changeNetworkState(change: (before: NetworkState) => Partial<NetworkState>): void {
  state = { ...state, ...change(state) };
  for (const listener of listeners) listener();
}
