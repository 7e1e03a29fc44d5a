import { isSeen } from './isSeen.web';

/** The control that had the focus last, sheets excluded. */
let latest: HTMLElement | undefined;
/** For each open page behind the current one, the control with which the customer left it. */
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
    leaveLatest(); // a new page's field may take the focus before `move` is called
    latest = target;
  }
}

function leaveLatest(): void {
  if (latest && !isSeen(latest)) left.push(latest);
}

const inFront = (selector: string): HTMLElement | undefined =>
  [...document.querySelectorAll<HTMLElement>(selector)].findLast(isSeen);

const sheetInFront = () => [...document.querySelectorAll<HTMLElement>('dialog:modal')].at(-1);

/** Returns the loader over a control; none for a field, which keeps the focus so that typing can go on afterwards. */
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
 * Moves the focus to the page in front, after that has changed or a sheet over it has closed: a browser would leave the
 * focus on something hidden, or nowhere. Picks the control that had it last. On a new page, that is the field that asks
 * for the focus, or else the title.
 */
function move(): void {
  const sheet = sheetInFront();
  if (sheet) {
    // A second sheet over this one has closed, and the focus may already be back.
    if (sheet.contains(document.activeElement)) return;
    focus(latestIn.get(sheet));
    if (!sheet.contains(document.activeElement)) sheet.focus();
    return; // runs again when this sheet closes
  }

  leaveLatest();
  const back = latest && isSeen(latest) ? latest : left.findLast(isSeen);
  left = left.filter((element) => element.isConnected && !isSeen(element));
  const { activeElement: held } = document;
  const root = document.getElementById('root');
  // Ignores a focused element around all pages, such as `body`: it is visible whichever page is in front.
  const isHeld = held instanceof HTMLElement && !held.contains(root) && isSeen(held);

  const control = isHeld ? held : (back ?? inFront('[data-starts-here]'));
  const title = inFront('[data-testid="Header.title"]:not(:empty)') ?? inFront('[data-page-start]');
  const start = title ?? root ?? undefined;
  if (start) start.tabIndex = -1;
  focus(control ?? start);
}

/** Time until a press has changed the page. */
const CHANGE_MS = 100;

/** Called for each press. Moves the focus on if the pressed control is removed by that, since the focus would be lost. */
function keep({ detail }: UIEvent): void {
  const { activeElement: pressed } = document;
  if (detail !== 0) return; // a finger or a mouse, which don't need the focus
  setTimeout(() => {
    if (!pressed?.isConnected && document.activeElement === document.body) move();
  }, CHANGE_MS);
}

export const pageFocus = {
  /** Starts recording which control has the focus. */
  follow() {
    document.addEventListener('focusin', note);
    for (const press of ['click', 'keydown'] as const) document.addEventListener(press, keep, true);
  },
  /** Must be called whenever another page may be in front. */
  move,
  wait,
};
