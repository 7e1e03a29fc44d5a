import { timeout } from '@/utils/wait';

const LOOK_MS = 50;

type OpenModal = {
  /** Asks the modal to close for a link, usually as the system's back does. One that must stay ignores it. */
  close: () => void;
  isLeaving: () => boolean;
};

/** All modals on the screen, the latest last. */
const openModals = new Set<OpenModal>();

/** Registers an open modal until the returned function is called. */
export function addOpenModal(modal: OpenModal): () => void {
  openModals.add(modal);
  return () => void openModals.delete(modal);
}

/**
 * Resolves once all closing modals have left the screen. A page or modal that opens earlier is covered by them, or gets
 * no keyboard. Never resolves if the session ends meanwhile.
 */
export async function modalsGone(): Promise<void> {
  do
    await timeout(LOOK_MS); // gives a modal that was just closed time to notice
  while ([...openModals].some(({ isLeaving }) => isLeaving()));
}

export const hasModals = (): boolean => openModals.size > 0;

export function closeModals(): void {
  for (const { close } of [...openModals].reverse()) close();
}
