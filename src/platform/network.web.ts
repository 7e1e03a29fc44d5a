import type { NetworkState } from './network';

/** On a machine without a network, browsers call themselves offline, but still reach a bank on the same machine. */
const needsNone = !navigator.onLine && location.hostname === 'localhost';
const read = (): NetworkState => ({ isConnected: needsNone || navigator.onLine });

export const getNetworkState = async (): Promise<NetworkState> => read();

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener(read());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
