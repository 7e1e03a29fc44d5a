import type { NetworkState } from './network';

/** Without a network, browsers call themselves offline, but still reach a bank on the same machine. */
const reachesBankHere = async () =>
  ['localhost', '127.0.0.1'].includes(location.hostname) &&
  fetch('/', { method: 'HEAD' }).then(
    () => true,
    () => false,
  );

export const getNetworkState = async (): Promise<NetworkState> => ({
  isConnected: navigator.onLine || (await reachesBankHere()),
});

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const tell = () => void getNetworkState().then(listener);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
