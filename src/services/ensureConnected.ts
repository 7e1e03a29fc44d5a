import { getNetworkState } from '@/platform/network';

import { ServiceError } from './http/ServiceError';

/** Called before an order: without a network it fails at once, and it is certain that nothing was sent. */
export async function ensureConnected(): Promise<void> {
  const { isConnected } = await getNetworkState();
  if (!isConnected) throw new ServiceError(0);
}
