import { LOST_ANSWER } from './carefulSender';
import { ServiceError } from './http/ServiceError';

/**
 * Waits for what is saved before the order that needs it. What exists, as the bank says by a code, was saved earlier. Even
 * when nobody knows whether it is saved, it is sure that nothing was ordered: then the order has failed.
 */
export async function saveFirst(saving: Promise<unknown>, existing?: string): Promise<void> {
  try {
    await saving;
  } catch (error) {
    const { code } = ServiceError.from(error);
    if (code === LOST_ANSWER) throw new ServiceError(undefined);
    if (!existing || code !== existing) throw error;
  }
}
