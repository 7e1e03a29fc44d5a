import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';

type Mark = { cached: boolean; user: string };

/** What can't be read counts as no mark, or one damaged entry would hide the customer's cards for good. */
function parse(text: string | null): Partial<Mark> | undefined {
  try {
    return JSON.parse(text ?? '{}') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Whether this customer did something with the card that the bank doesn't report yet. The mark of it stands in the
 * device's store until the card has left the status that it waits in.
 */
export async function isMarked(
  key: string,
  status: EnumCreditCardStatus,
  awaited: EnumCreditCardStatus,
): Promise<boolean> {
  const mark = parse(await storage.getItem(key));
  if (mark && mark.user !== SessionStore.user.taxInfo.docId) return false;
  if (mark && status === awaited) return mark.cached === true;
  await storage.removeItem(key);
  return false;
}
