import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';

/**
 * Waits for what is saved before it is paid. What exists, as the bank says by a code, was saved earlier. Even when nobody
 * knows whether it is saved, it is sure that no money has moved: then the payment has failed.
 */
export async function saveFirst(saving: Promise<void>, existing?: string): Promise<void> {
  try {
    await saving;
  } catch (error) {
    const { code } = ServiceError.from(error);
    if (code === LOST_ANSWER) throw new ServiceError(undefined);
    if (!existing || code !== existing) throw error;
  }
}
