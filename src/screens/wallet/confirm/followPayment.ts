import { EnumErrorCode } from '@/constants/EnumWallet';
import { ServiceError } from '@/services/http/ServiceError';
import { isPaymentUnderWay } from '@/services/isPaymentUnderWay';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { inTime } from '@/utils/inTime';
import { timeout } from '@/utils/wait';

/** `answer` is `undefined` when it got lost, and the payment was found in the wallet's list. */
type SentPayment = { id: string; answer: ModoPaymentResult | undefined };

/** The pauses before each check, in milliseconds: about a minute in all. */
const WAITS = [4000, 3000, 3000, 10_000, 10_000, 10_000, 10_000, 10_000];

/**
 * Whether a failed check tells why the payment failed. A general error or a refused token doesn't, nor does a used code:
 * it may have been used by this payment.
 */
function isRefusal({ isUnclear, data }: ServiceError): boolean {
  const code = String(data.internal_code);
  return !isUnclear && Object.hasOwn(EnumErrorCode, code) && !/^(GENERIC_ERROR|QR_)/.test(code);
}

/**
 * Waits for a payment's result, but not for ever: after the last check it still counts as under way. Returns the error
 * if the bank answers a check with the reason of the refusal. Any other check that fails is ignored.
 */
export async function followPayment(
  { id, answer }: SentPayment,
  accessToken: string,
): Promise<ModoPaymentResult | ServiceError | undefined> {
  let latest = answer;
  for (const wait of WAITS) {
    if (latest && !isPaymentUnderWay(latest)) break;
    await timeout(wait);
    const bankPaymentId = latest?.bank_payment_id || id;
    try {
      latest = await inTime(ModoService.checkPayment({ bankPaymentId, accessToken }));
    } catch (error) {
      const failure = ServiceError.from(error);
      if (isRefusal(failure)) return failure;
    }
  }
  return latest;
}
