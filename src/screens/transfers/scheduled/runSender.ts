import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { TransferRequest } from '@/services/TransferService.types';

import { transferSender } from '../transfer/transferSender';

/** The senders that got no answer, by the failed transfer that they were to pay. */
const unanswered = new Map<string, ReturnType<typeof transferSender>>();

/**
 * Returns a function that pays a failed scheduled transfer. If an earlier try got no answer, its sender is used again,
 * since it can find that payment in the bank's list. After a refusal, the list that it remembers would only grow old.
 */
export function runSender(run: string) {
  const send = unanswered.get(run) ?? transferSender(run);
  async function pay(order: TransferRequest) {
    const isRetry = unanswered.has(run);
    unanswered.set(run, send); // already now: if the session ends meanwhile, `send` never settles
    try {
      return await send(order);
    } catch (error) {
      if (!isRetry && ServiceError.from(error).code !== LOST_ANSWER) unanswered.delete(run);
      throw error;
    }
  }
  return Object.assign(pay, { isWanted: send.isWanted });
}
