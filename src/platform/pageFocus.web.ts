import { isSeen } from './isSeen.web';

/** The pages' own control that had the focus last. */
let latest: HTMLElement | undefined;
/** Those that led away from pages which are still open. */
let left: HTMLElement[] = [];

function note({ target }: FocusEvent): void {
  if (!(target instanceof HTMLElement) || target.contains(document.getElementById('root'))) return;
  const dialog = target.closest('dialog');
  if (dialog) dialog.addEventListener('close', move);
  else {
    leaveLatest(); // a field that takes the focus as its page opens does so before `move` is told
    latest = target;
  }
}

function leaveLatest(): void {
  if (latest && !isSeen(latest)) left.push(latest);
}

const inFront = (selector: string): HTMLElement | undefined =>
  [...document.querySelectorAll<HTMLElement>(selector)].findLast(isSeen);

/**
 * Puts the keyboard on the page in front, once that has changed or a sheet over it has closed: a browser would leave it
 * on what is hidden now, or nowhere. It returns to the control that had it there last. A new page begins at the field
 * that asks for the focus, or else at its title.
 */
function move(): void {
  const sheet = [...document.querySelectorAll<HTMLElement>('dialog:modal')].at(-1);
  if (sheet) {
    // Another one over it has closed, perhaps after the one that had led there.
    if (!sheet.contains(document.activeElement)) sheet.focus();
    return; // comes back when this closes, too
  }

  leaveLatest();
  const back = latest && isSeen(latest) ? latest : left.findLast(isSeen);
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
