import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

import { isOwnMark, readCardMark } from './cardMark';

/**
 * Whether this customer requested or activated the card and the bank doesn't report it yet. The mark stays on the
 * device as long as the card's status is one of those `awaited`.
 */
export async function isMarked(
  key: string,
  status: EnumCreditCardStatus,
  ...awaited: EnumCreditCardStatus[]
): Promise<boolean> {
  const mark = await readCardMark(key);
  if (mark && !isOwnMark(mark)) return false;
  if (mark && awaited.includes(status)) return mark.cached === true;
  await storage.removeItem(key).catch(noop);
  return false;
}
