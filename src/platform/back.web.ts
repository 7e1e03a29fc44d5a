// The page holds one entry of the browser's history above the one it was opened with. Back leads to the lower one,
// where the app acts as a phone would and returns to the upper one; with nothing to go back to, the page is left.

const UPPER = 'app';
const listeners: (() => void)[] = [];
let stepBack = (): boolean => false;
let leaving = false;

/** Modals are the browser's own dialogs: the latest lies on top. */
const topDialog = () => [...document.querySelectorAll<HTMLDialogElement>('dialog:modal')].at(-1);

/** Whether anything took it. */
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
  // Without a page before this one nothing happens, and the app goes on.
  const stay = setTimeout(() => {
    leaving = false;
    history.forward();
  }, 500);
  window.addEventListener('beforeunload', () => clearTimeout(stay), { once: true });
}

function onHistory(event: PopStateEvent): void {
  if (event.state === UPPER) return;
  if (leaving) history.back();
  else if (takeBack()) history.forward();
  else leave();
}

/** The visitor has come back to the page as they had left it. */
function onReturn(event: PageTransitionEvent): void {
  if (!event.persisted) return;
  leaving = false;
  if (history.state !== UPPER) history.forward();
}

function onKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented || topDialog()) return;
  listeners.at(-1)?.();
}

/** Browsers skip an entry that was made before the visitor touched the page, so it waits for the first touch. */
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
  const own = () => listener(); // so that the same function can be added twice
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
