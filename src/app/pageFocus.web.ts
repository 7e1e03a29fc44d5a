import { isSeen } from '@/platform/isSeen.web';

/** The page's own control that had the focus last. Sheets give it back to this one by themselves. */
let latest: HTMLElement | undefined;
/** Those that led away from pages which are still open. */
let left: HTMLElement[] = [];

function note({ target }: FocusEvent): void {
  if (target instanceof HTMLElement && !target.closest('dialog')) latest = target;
}

/**
 * Puts the keyboard on the page in front, once that has changed: a browser would leave it on the one that is hidden now.
 * A new page begins at its title; on an earlier one it finds the control that had led away. A field that asks for the
 * focus itself keeps it.
 */
function move(): void {
  const dialog = document.querySelector('dialog:modal');
  if (dialog) {
    dialog.addEventListener('close', move, { once: true });
    return;
  }

  if (latest && !isSeen(latest)) left.push(latest);
  const back = left.findLast(isSeen);
  left = left.filter((element) => element.isConnected && !isSeen(element));
  const { activeElement: held } = document;
  if (held && held !== document.body && isSeen(held)) return;

  const titles = [...document.querySelectorAll<HTMLElement>('[data-testid="Header.title"]')];
  const start = titles.findLast(isSeen) ?? document.getElementById('root');
  if (start) start.tabIndex = -1;
  (back ?? start)?.focus({ preventScroll: true });
}

export const pageFocus = {
  /** Begins to note which control has it. */
  follow: () => document.addEventListener('focusin', note),
  /** Told whenever another page may be in front. */
  move,
};
