import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { timeout } from '@/utils/wait';

/** `answer` is `undefined` when it got lost, and the payment was found in the wallet's list. */
type SentPayment = { id: string; answer: ModoPaymentResult | undefined };

/** The pauses before each check, in milliseconds: about a minute in all. */
const WAITS = [4000, 3000, 3000, 10_000, 10_000, 10_000, 10_000, 10_000];

/**
 * Waits for a payment's result, but not for ever: after the last check it still counts as under way. A check that fails
 * is ignored.
 */
export async function followPayment(
  { id, answer }: SentPayment,
  accessToken: string,
): Promise<ModoPaymentResult | undefined> {
  let latest = answer;
  for (const wait of WAITS) {
    if (latest && !isPaymentUnderWay(latest)) break;
    await timeout(wait);
    const bankPaymentId = latest?.bank_payment_id ?? id;
    latest = await ModoService.checkPayment({ bankPaymentId, accessToken }).catch(() => latest);
  }
  return latest;
}
