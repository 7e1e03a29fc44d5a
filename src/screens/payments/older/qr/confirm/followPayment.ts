import { DebinQRService } from '@/services/DebinQRService';
import { PaymentStatus, type QRPaymentAnswer } from '@/services/DebinQRService.types';
import { timeout } from '@/utils/wait';

/** How many checks follow the first one. `FIRST_MS` is the pause before the first, `NEXT_MS` before each other. */
export const MAX_CHECK = 3;
const FIRST_MS = 6000;
const NEXT_MS = 2500;

export type QROutcome = 'paid' | 'pending' | 'refunded' | 'refused';

const { PERSISTED, INITIATED, IN_PROCESS, CREDITED, CREDIT_ERROR } = PaymentStatus;

/** Loads the status of a payment. It counts as pending if that fails. */
async function check(id: QRPaymentAnswer['id']): Promise<QROutcome> {
  const answer = await DebinQRService.getPaymentStatus(id).catch(() => ({ coelsaStatus: PERSISTED }));
  switch (answer?.coelsaStatus) {
    case undefined: // an answer without a status decides nothing
    case PERSISTED:
    case INITIATED:
    case IN_PROCESS:
      return 'pending';
    case CREDITED:
      return 'paid';
    case CREDIT_ERROR:
      return 'refunded';
    default:
      return 'refused';
  }
}

/** Waits until a payment is decided, but not for ever: after the last check it stays pending. */
export async function followPayment(
  id: QRPaymentAnswer['id'],
  onPending: (checksLeft: number) => void,
): Promise<QROutcome> {
  await timeout(FIRST_MS);
  for (let left = MAX_CHECK; ; ) {
    const outcome = await check(id);
    if (outcome !== 'pending' || left === 0) return outcome;
    left -= 1;
    onPending(left);
    await timeout(NEXT_MS);
  }
}
