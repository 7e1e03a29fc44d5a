import type { NetworkState } from './network';

export const getNetworkState = async (): Promise<NetworkState> => ({ isConnected: navigator.onLine });

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener({ isConnected: navigator.onLine });
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
