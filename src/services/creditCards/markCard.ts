import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import type { CardMark } from './cardMark';

/** Remembers on this device what the customer did with a card, until the bank reports it. Never fails. */
export async function markCard(key: string): Promise<void> {
  const mark: CardMark = { cached: true, user: SessionStore.user.taxInfo.docId };
  await storage.setItem(key, JSON.stringify(mark)).catch(noop);
}
