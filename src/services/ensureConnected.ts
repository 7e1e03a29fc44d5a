import { getNetworkState } from '@/platform/network';

import { ServiceError } from './http/ServiceError';

/** Before an order: what never left the phone needs no look at what became of it. */
export async function ensureConnected(): Promise<void> {
  const { isConnected } = await getNetworkState();
  if (!isConnected) throw new ServiceError(0);
}
