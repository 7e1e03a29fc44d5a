import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export type NetworkState = { isConnected: boolean };

/** Returns whether the phone is online. If the system can't tell, it counts as online: requests fail if it isn't. */
export async function getNetworkState(): Promise<NetworkState> {
  const state = await getNetworkStateAsync().catch(() => undefined);
  return { isConnected: state?.isConnected ?? true };
}

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(({ isConnected = true }) => listener({ isConnected }));
  return () => subscription.remove();
}
