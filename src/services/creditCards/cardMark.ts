import * as storage from '@/platform/storage';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

/** What a customer did with a card, kept on the device until the bank reports it. */
export type CardMark = { cached: boolean; user: string };

/** Reads a mark. Ignores a damaged one, which would hide the customer's cards for good. */
export async function readCardMark(key: string): Promise<Partial<CardMark> | undefined> {
  const text = await storage.getItem(key).catch(noop);
  try {
    return JSON.parse(text ?? '{}') ?? undefined;
  } catch {
    return undefined;
  }
}

export const isOwnMark = (mark: Partial<CardMark>) => mark.user === SessionStore.user.taxInfo.docId;
