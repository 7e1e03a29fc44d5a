import { prefersReducedMotion } from '@/platform/reducedMotion';

/** How many pixels the mouse may move during a click. */
const TREMBLE = 6;
/** After this long without movement, scrolling has ended. */
const REST_MS = 150;

type Drag = {
  row: HTMLElement;
  /** The scroll positions where the row may stop; empty if it may stop anywhere. */
  places: number[];
  x: number;
  left: number;
  isMoving: boolean;
};
let drag: Drag | undefined;

/** Returns the row under the pointer that can scroll sideways, unless an element there handles drags itself. */
function rowAt(target: Element): HTMLElement | undefined {
  for (let element: Element | null = target; element; element = element.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(element);
    const isLonger = element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX);
    if (isLonger && element instanceof HTMLElement) return element;
    if (!/auto|manipulation/.test(touchAction)) return;
  }
  return undefined;
}

function placesOf(row: HTMLElement): number[] {
  const edge = Number.parseFloat(getComputedStyle(row).scrollPaddingLeft) || 0;
  const most = row.scrollWidth - row.clientWidth;
  const parts = [...(row.firstElementChild?.children ?? [])] as HTMLElement[];
  return parts.flatMap((part) => {
    const { scrollSnapAlign } = getComputedStyle(part);
    if (scrollSnapAlign === 'none') return [];
    const before = scrollSnapAlign === 'center' ? (row.clientWidth - part.offsetWidth) / 2 : edge;
    return Math.min(part.offsetLeft - before, most);
  });
}

function press(event: MouseEvent): void {
  const target = event.target as Element;
  if (event.button !== 0 || target.closest('input, textarea')) return;
  // The second click of a double one would mark a word of whatever page has come by then.
  if (event.detail > 1) event.preventDefault();
  const row = rowAt(target);
  const start = { x: event.clientX, isMoving: false };
  drag = row && { row, places: placesOf(row), left: row.scrollLeft, ...start };
}

function move({ clientX, buttons }: MouseEvent): void {
  if (buttons === 0) release(); // the button was released outside the window
  if (!drag) return;
  const way = clientX - drag.x;
  drag.isMoving ||= Math.abs(way) >= TREMBLE;
  if (!drag.isMoving) return;
  getSelection()?.removeAllRanges();
  drag.row.style.scrollSnapType = 'none';
  drag.row.scrollLeft = drag.left - way;
}

function release(): void {
  if (drag?.isMoving) glide(drag);
  drag = undefined;
}

function glide({ row, places, left }: Drag): void {
  const wanted = row.scrollLeft + (row.scrollLeft - left) / 2;
  const farness = (place: number) => Math.abs(place - wanted);
  const [rest = row.scrollLeft] = places.sort((one, other) => farness(one) - farness(other));
  // React Native for Web replaces `scrollTo`.
  row.scroll({ left: rest, behavior: prefersReducedMotion() ? 'instant' : 'smooth' });
  // It may end elsewhere, if something else scrolls the row meanwhile.
  let end: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(end);
    end = setTimeout(() => {
      row.removeEventListener('scroll', wait);
      if (!(drag?.isMoving && drag.row === row)) row.style.scrollSnapType = '';
    }, REST_MS);
  };
  row.addEventListener('scroll', wait);
  wait();

  // The browser sends a click at the end of a drag, which must not open anything.
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

/** Lets customers drag rows sideways with a mouse, as with a finger. */
export function followMouse(): void {
  window.addEventListener('mousedown', press, { capture: true });
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', release, { capture: true });
}
