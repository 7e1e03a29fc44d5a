import { isSeen } from '@/platform/isSeen.web';

/** The page's own control that had the focus last. Sheets give it back to this one by themselves. */
let latest: HTMLElement | undefined;
/** Those that led away from pages which are still open. */
let left: HTMLElement[] = [];

function note({ target }: FocusEvent): void {
  if (target instanceof HTMLElement && !target.closest('dialog')) latest = target;
}

const inFront = (selector: string): HTMLElement | undefined =>
  [...document.querySelectorAll<HTMLElement>(selector)].findLast(isSeen);

/**
 * Puts the keyboard on the page in front, once that has changed: a browser would leave it on the one that is hidden now.
 * On an earlier page it finds the control that had led away. A new one begins at the field that asks for the focus, or
 * else at its title.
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
  const root = document.getElementById('root');
  // What holds all pages is seen on each of them.
  if (held && !held.contains(root) && isSeen(held)) return;

  const control = back ?? inFront('[data-starts-here]');
  const start = inFront('[data-testid="Header.title"]') ?? root;
  if (start) start.tabIndex = -1;
  (control ?? start)?.focus({ preventScroll: true });
}

export const pageFocus = {
  /** Begins to note which control has it. */
  follow: () => document.addEventListener('focusin', note),
  /** Told whenever another page may be in front. */
  move,
};
