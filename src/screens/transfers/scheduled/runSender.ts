import { CALLED_OFF, LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import type { TransferRequest } from '@/services/TransferService.types';

import { transferSender } from '../transfer/transferSender';
import { isRunWanted, type Run } from './isRunWanted';
import { notePaid } from './notePaid';
import { findPaid, keepPaid } from './paidRuns';

/** The senders that got no answer, by the failed transfer that they were to pay. */
const unanswered = new Map<string, ReturnType<typeof transferSender>>();

/**
 * Returns a function that pays a failed scheduled transfer, once, and tells the bank so. If an earlier try got no answer,
 * its sender is used again, since it can find that payment in the bank's list. After a refusal, the list that it remembers
 * would only grow old.
 */
export function runSender(run: Run) {
  const { token } = run;
  const send = unanswered.get(token) ?? transferSender(token);

  async function tryToPay(order: TransferRequest) {
    const isRetry = unanswered.has(token);
    unanswered.set(token, send); // already now: if the session ends meanwhile, `send` never settles
    try {
      return await send(order);
    } catch (error) {
      if (!isRetry && ServiceError.from(error).code !== LOST_ANSWER) unanswered.delete(token);
      throw error;
    }
  }
  async function pay(order: TransferRequest) {
    // Another device may have paid while the customer looked for the code.
    if (!(await isRunWanted(run))) throw new ServiceError(undefined, CALLED_OFF);
    const paid = (await findPaid(token)) ?? (await tryToPay(order));
    keepPaid(token, paid ?? '');
    void notePaid(token);
    return paid;
  }
  async function isWanted() {
    const answer = await send.isWanted();
    return answer === true ? isRunWanted(run) : answer;
  }
  return Object.assign(pay, { isWanted });
}
