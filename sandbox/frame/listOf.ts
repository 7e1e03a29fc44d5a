import { Refusal } from './Refusal.ts';

/** A list in what the app sent, empty where there is none. Refuses the call when it is anything else. */
export function listOf<Item>(sent: readonly Item[] | undefined): readonly Item[] {
  const list: unknown = sent ?? [];
  if (!Array.isArray(list) || list.includes(null)) throw new Refusal(400, 'BAD_REQUEST');
  return list;
}
