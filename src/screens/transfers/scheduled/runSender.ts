import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { TransferRequest } from '@/services/TransferService.types';

import { transferSender } from '../transfer/transferSender';

/** The senders whose answer got lost, by the failed transfer that they were to pay. */
const unanswered = new Map<string, ReturnType<typeof transferSender>>();

/**
 * Returns a function that pays a failed scheduled transfer. If the answer to an earlier try got lost, its sender is used
 * again, since it can find that payment in the bank's list. No other sender is kept: a week later, it would take the bank's
 * own next transfer for the payment.
 */
export function runSender(run: string) {
  const send = unanswered.get(run) ?? transferSender(run);
  const pay = (order: TransferRequest) =>
    send(order).catch((error: unknown) => {
      if (ServiceError.from(error).code === LOST_ANSWER) unanswered.set(run, send);
      throw error;
    });
  return Object.assign(pay, { isWanted: send.isWanted });
}
