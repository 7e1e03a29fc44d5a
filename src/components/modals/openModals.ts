import { timeout } from '@/utils/wait';

/** Longer than a modal takes to leave, also on a busy phone. */
const PATIENCE_MS = 1000;
const LOOK_MS = 50;

/** How each modal on the screen is asked to close, the latest last. What must stay does nothing then. */
const openModals = new Set<() => void>();

/** Until the returned function is called. */
export function addOpenModal(close: () => void): () => void {
  openModals.add(close);
  return () => void openModals.delete(close);
}

/** Closes them as the system's back does. False when one stays: an operation is on its way to the bank, perhaps. */
export async function closeModals(): Promise<boolean> {
  for (const close of [...openModals].reverse()) close();
  for (let waited = 0; openModals.size > 0 && waited < PATIENCE_MS; waited += LOOK_MS) await timeout(LOOK_MS);
  return openModals.size === 0;
}
