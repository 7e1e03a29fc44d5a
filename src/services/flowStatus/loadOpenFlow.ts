import { noop } from '@/utils/noop';

/** The lists of a page. When its feature is closed the page says so and leaves, whatever becomes of them. */
export async function loadOpenFlow<Lists>(
  isOpen: Promise<boolean>,
  lists: Promise<Lists>,
): Promise<Lists | undefined> {
  lists.catch(noop); // they may fail before the bank has said whether they matter
  return (await isOpen) ? lists : lists.catch(() => undefined);
}
