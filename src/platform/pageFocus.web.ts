import { isSeen } from './isSeen.web';

/** The pages' own control that had the focus last. */
let latest: HTMLElement | undefined;
/** Those that led away from pages which are still open. */
let left: HTMLElement[] = [];
/** The control of each open sheet that had the focus last. */
const latestIn = new WeakMap<Element, HTMLElement>();

const isLoader = (element: Element | null) => element instanceof HTMLElement && 'loader' in element.dataset;

function note({ target }: FocusEvent): void {
  if (!(target instanceof HTMLElement) || target.contains(document.getElementById('root'))) return;
  if (isLoader(target)) return;
  const dialog = target.closest('dialog');
  if (dialog) {
    dialog.addEventListener('close', move);
    latestIn.set(dialog, target);
  } else {
    leaveLatest(); // a field that takes the focus as its page opens does so before `move` is told
    latest = target;
  }
}

function leaveLatest(): void {
  if (latest && !isSeen(latest)) left.push(latest);
}

const inFront = (selector: string): HTMLElement | undefined =>
  [...document.querySelectorAll<HTMLElement>(selector)].findLast(isSeen);

const sheetInFront = () => [...document.querySelectorAll<HTMLElement>('dialog:modal')].at(-1);

/** The loader over a control. Over a field it doesn't count: that keeps the focus, so that typing can go on afterwards. */
function loaderOver(control: Element | undefined): HTMLElement | undefined {
  if (!control || control.matches('input, textarea')) return;
  const loaders = [...document.querySelectorAll<HTMLElement>('[data-loader]')];
  return loaders.find((loader) => isSeen(loader) && loader.parentElement?.contains(control));
}

const focus = (control: HTMLElement | undefined) =>
  (loaderOver(control) ?? control)?.focus({ preventScroll: true });

/** Called when a loader appears: a disabled button loses the focus. Returns what to call when the loader disappears. */
function wait(): () => void {
  const sheet = sheetInFront();
  loaderOver(sheet ? latestIn.get(sheet) : latest)?.focus({ preventScroll: true });
  return () => {
    if (isLoader(document.activeElement)) queueMicrotask(move); // once the button can be used again
  };
}

/**
 * Puts the keyboard on the page in front, once that has changed or a sheet over it has closed: a browser would leave it
 * on what is hidden now, or nowhere. It returns to the control that had it there last. A new page begins at the field
 * that asks for the focus, or else at its title.
 */
function move(): void {
  const sheet = sheetInFront();
  if (sheet) {
    // Another one over it has closed, perhaps after the one that had led there.
    if (sheet.contains(document.activeElement)) return;
    focus(latestIn.get(sheet));
    if (!sheet.contains(document.activeElement)) sheet.focus();
    return; // comes back when this closes, too
  }

  leaveLatest();
  const back = latest && isSeen(latest) ? latest : left.findLast(isSeen);
  left = left.filter((element) => element.isConnected && !isSeen(element));
  const { activeElement: held } = document;
  const root = document.getElementById('root');
  // What holds all pages is seen on each of them.
  const isHeld = held instanceof HTMLElement && !held.contains(root) && isSeen(held);

  const control = isHeld ? held : (back ?? inFront('[data-starts-here]'));
  const start = inFront('[data-testid="Header.title"]') ?? root ?? undefined;
  if (start) start.tabIndex = -1;
  focus(control ?? start);
}

export const pageFocus = {
  /** Begins to note which control has it. */
  follow: () => document.addEventListener('focusin', note),
  /** Told whenever another page may be in front. */
  move,
  wait,
};
