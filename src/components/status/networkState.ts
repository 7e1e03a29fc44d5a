import { useSyncExternalStore } from 'react';

type NetworkState = {
  connection: 'fine' | 'lost' | 'back';
  /** The lower edges of the headers on show, below which the banner lies. One may come before the last has gone. */
  headers: readonly number[];
};

let state: NetworkState = { connection: 'fine', headers: [] };
const listeners = new Set<() => void>();

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** What the banner of the root and those in open modals have to show alike. */
export const useNetworkState = () => useSyncExternalStore(listen, () => state);

/** Headers come and go with every page: who only asks for the connection isn't drawn again for them. */
export const useConnection = () => useSyncExternalStore(listen, () => state.connection);

export function changeNetworkState(change: (before: NetworkState) => Partial<NetworkState>): void {
  state = { ...state, ...change(state) };
  for (const listener of listeners) listener();
}
