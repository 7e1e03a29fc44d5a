import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export type NetworkState = { isConnected: boolean };

/** A phone that can't tell counts as connected: the next call will show. */
export async function getNetworkState(): Promise<NetworkState> {
  const state = await getNetworkStateAsync().catch(() => undefined);
  return { isConnected: state?.isConnected ?? true };
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(({ isConnected = true }) => listener({ isConnected }));
  return () => subscription.remove();
}
