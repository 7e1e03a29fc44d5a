import { LOST_ANSWER } from './carefulSender';
import { ServiceError } from './http/ServiceError';

/**
 * Waits until something is saved that an order needs, such as a contact. The bank's code `existing` means that it was
 * saved earlier. If its answer gets lost, the order simply fails, since it was never sent.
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
