import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

import { isOwnMark, readCardMark } from './cardMark';

/**
 * Whether this customer did something with the card that the bank doesn't report yet. The mark of it stands in the
 * device's store until the card has left the status that it waits in.
 */
export async function isMarked(
  key: string,
  status: EnumCreditCardStatus,
  awaited: EnumCreditCardStatus,
): Promise<boolean> {
  const mark = await readCardMark(key);
  if (mark && !isOwnMark(mark)) return false;
  if (mark && status === awaited) return mark.cached === true;
  await storage.removeItem(key).catch(noop);
  return false;
}
