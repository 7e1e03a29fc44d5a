import { Refusal } from './Refusal.ts';

/** Returns a list that the app sent; an empty one for `undefined`. Refuses anything else, and lists with a `null`. */
export function listOf<Item>(sent: readonly Item[] | undefined): readonly Item[] {
  const list: unknown = sent ?? [];
  if (!Array.isArray(list) || list.includes(null)) throw new Refusal(400, 'BAD_REQUEST');
  return list;
}
