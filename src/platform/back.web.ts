// The page holds one entry of the browser's history above the one it was opened with. Back leads to the lower one,
// where the app acts as a phone would and returns to the upper one; with nothing to go back to, the page is left.

const UPPER = 'app';
const listeners: (() => void)[] = [];
let stepBack = (): boolean => false;
let leaving = false;

/** Modals are the browser's own dialogs: the latest lies on top. */
const topDialog = () => [...document.querySelectorAll<HTMLDialogElement>('dialog:modal')].at(-1);

/** Lets a modal, a listener or the navigation handle Back. Returns whether one of them did. */
function takeBack(): boolean {
  const dialog = topDialog();
  if (dialog) {
    if (dialog.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close();
    return true;
  }
  const listener = listeners.at(-1);
  listener?.();
  return listener !== undefined || stepBack();
}

function leave(): void {
  leaving = true;
  history.back();
  // Without an earlier page in the browser's history, the visitor stays on the lower entry until the next touch. From
  // there, Android's Back closes a tab that another app has opened.
  setTimeout(() => {
    leaving = false;
  }, 500);
}

function onHistory(event: PopStateEvent): void {
  if (event.state === UPPER) return;
  if (leaving) history.back();
  else if (takeBack()) history.forward();
  else leave();
}

/** Called when the browser shows the page again from its cache, in the state in which the visitor left it. */
function onReturn(event: PageTransitionEvent): void {
  if (!event.persisted) return;
  leaving = false;
  if (history.state !== UPPER) history.forward();
}

function onKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented || topDialog()) return;
  listeners.at(-1)?.();
}

/** Adds the upper history entry, on a touch: Back skips entries that were made before the visitor touched the page. */
function climb(): void {
  if (history.state !== UPPER) history.pushState(UPPER, '');
}

let following = false;

function follow(): void {
  if (following) return;
  following = true;
  window.addEventListener('popstate', onHistory);
  window.addEventListener('pageshow', onReturn);
  window.addEventListener('keydown', onKey);
  for (const touch of ['click', 'keydown']) window.addEventListener(touch, climb, { capture: true });
}

export function onBack(listener: () => void): () => void {
  follow();
  const own = () => listener(); // a new function, so that the same listener can be added twice
  listeners.push(own);
  return () => {
    const index = listeners.indexOf(own);
    if (index >= 0) listeners.splice(index, 1);
  };
}

export function setStepBack(step: () => boolean): void {
  follow();
  stepBack = step;
}
