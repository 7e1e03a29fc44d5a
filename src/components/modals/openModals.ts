import { timeout } from '@/utils/wait';

const LOOK_MS = 50;
/** So long a link waits for what closes by itself, as the loader of the login does. */
const PATIENCE_MS = 1000;

type OpenModal = {
  /** Asks it to close, as the system's back does. What must stay does nothing then. */
  close: () => void;
  isLeaving: () => boolean;
};

/** All on the screen, the latest last. */
const openModals = new Set<OpenModal>();

/** Until the returned function is called. */
export function addOpenModal(modal: OpenModal): () => void {
  openModals.add(modal);
  return () => void openModals.delete(modal);
}

/**
 * Once the modals that were closed have left the screen. What opens earlier stands under them or gets no keyboard. It
 * never comes when the session ends meanwhile.
 */
export async function modalsGone(): Promise<void> {
  do
    await timeout(LOOK_MS); // a modal that has just been closed learns of it meanwhile
  while ([...openModals].some(({ isLeaving }) => isLeaving()));
}

/** Closes them all. False when one stays: an operation is on its way to the bank, perhaps. */
export async function closeModals(): Promise<boolean> {
  for (const { close } of [...openModals].reverse()) close();
  for (let waited = 0; openModals.size > 0 && waited < PATIENCE_MS; waited += LOOK_MS) await timeout(LOOK_MS);
  return openModals.size === 0;
}
