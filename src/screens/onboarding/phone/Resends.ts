import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

const keyOf = (number: string | number) => `TIMES_OUT${number}`;

/** How often codes were sent again to a number. Never reset: after two, the bank's support helps instead. */
export const Resends = {
  allowed: 2,
  read: async (number: string | number): Promise<number> =>
    Number(await storage.getItem(keyOf(number)).catch(() => null)),
  write: (number: string | number, count: number): Promise<void> =>
    storage.setItem(keyOf(number), String(count)).catch(noop),
};
