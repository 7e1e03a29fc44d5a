import { CACHED_REQUEST_CREDIT_CARD } from '@/constants/storageKeys';

import { isOwnMark, readCardMark } from './cardMark';

/** Whether this customer asked for a card on this device. Never fails. */
export async function isCardRequestCached(): Promise<boolean> {
  const mark = await readCardMark(CACHED_REQUEST_CREDIT_CARD);
  return mark?.cached === true && isOwnMark(mark);
}
