import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { timeout } from '@/utils/wait';

/** `answer` is missing when only the list of payments tells that the wallet has taken it. */
type SentPayment = { id: string; answer: ModoPaymentResult | undefined };

/** How long the wallet gets before each check: about a minute in all. */
const WAITS = [4000, 3000, 3000, 10_000, 10_000, 10_000, 10_000, 10_000];

/**
 * Waits for what becomes of a payment, but not for ever: one that takes longer is still under way. A check that fails
 * says nothing of the payment, and the next one may know.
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
