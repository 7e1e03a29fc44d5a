import type { NetworkState } from './network';

/** Without a network, browsers call themselves offline, but still reach a bank on the same machine. */
async function reachesBankHere() {
  if (!['localhost', '127.0.0.1'].includes(location.hostname)) return false;
  const request = new AbortController();
  setTimeout(() => request.abort(), 8000); // without a network, a tunnel accepts the request, but never answers
  return fetch('/', { method: 'HEAD', signal: request.signal }).then(
    () => true,
    () => false,
  );
}

export const getNetworkState = async (): Promise<NetworkState> => ({
  // Looks again in the end, since the network may return meanwhile.
  isConnected: navigator.onLine || (await reachesBankHere()) || navigator.onLine,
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
