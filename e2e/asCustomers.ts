import type { Locator, Page } from '@playwright/test';

import { inFront } from './inFront.ts';

const taught = new WeakSet<object>();

type Tap = { x: number; y: number; at: number };

/**
 * Waits until no sheet or loader covers the element, since the browser would scroll the page under the sheet, and until
 * the element's animations have ended. Also waits for 600 ms after the last tap on the same button or spot: the app takes
 * a sooner tap for the second half of a double tap. Customers, too, read a new page before they press it.
 */
export const atRest = (locator: Locator, { timeout }: { timeout?: number } = {}) =>
  locator.evaluate(waitForRest, undefined, { timeout });

/** The same for the control with the focus. */
const focusAtRest = async (page: Page) => {
  const focused = await page.evaluateHandle(() => document.activeElement ?? document.body);
  return focused.evaluate(waitForRest);
};

async function waitForRest(element: Element) {
  const pause = (ms: number) => new Promise((over) => setTimeout(over, ms));
  const isCovered = () => {
    const sheet = [...document.querySelectorAll('dialog:modal')].at(-1);
    const loaders = [...document.querySelectorAll('[data-loader]')];
    return (
      (sheet && !sheet.contains(element)) || loaders.some((loader) => loader.parentElement?.contains(element))
    );
  };
  for (let times = 0; times < 100 && isCovered(); times += 1) await pause(50);

  const movesIt = ({ effect }: Animation) =>
    effect instanceof KeyframeEffect &&
    effect.target?.contains(element) &&
    effect.getTiming().iterations !== Number.POSITIVE_INFINITY;
  const moves = document.getAnimations().filter(movesIt);
  await Promise.allSettled(moves.map(({ finished }) => finished));

  const page: Document & { taps?: Map<Element, Tap> } = document;
  const buttonOf = (target: Element) => target.closest('[role=button]') ?? target;
  if (!page.taps) {
    const taps = new Map<Element, Tap>();
    const note = ({ target, clientX: x, clientY: y }: MouseEvent) =>
      taps.set(buttonOf(target as Element), { x, y, at: performance.now() });
    page.addEventListener('click', note, { capture: true });
    page.taps = taps;
  }
  const REST_MS = 600;
  const recent = [...page.taps].filter(([, { at }]) => performance.now() - at < REST_MS);
  if (recent.length === 0) return;
  const middle = () => {
    const { left, width, top, height } = element.getBoundingClientRect();
    return { x: left + width / 2, y: top + height / 2 };
  };
  const before = middle();
  await pause(50);
  const { x, y } = middle();
  const isScrolling = x !== before.x || y !== before.y;
  const isScrolledAway = y < 0 || y > window.innerHeight || x < 0 || x > window.innerWidth;
  const own = buttonOf(element);
  const isSame = ([button, tap]: [Element, Tap]) =>
    isScrolling || isScrolledAway || button === own || Math.hypot(x - tap.x, y - tap.y) < 40;
  const latest = Math.max(0, ...recent.filter(isSame).map(([, { at }]) => at));
  await pause(latest + REST_MS - performance.now());
}

/** Waits up to a second for a closing sheet, so that Back reaches the page below. A sheet that stays gets the Back. */
const sheetsLeave = (page: Page) =>
  page.evaluate(async () => {
    for (let times = 0; times < 20 && document.querySelector('dialog:modal'); times += 1)
      await new Promise((over) => setTimeout(over, 50));
  });

/**
 * Makes Playwright's actions wait as customers do: `fill` until the field is in front, clicks and keys until the control
 * is at rest, and `goBack` until a closing sheet has gone. Otherwise journeys type into fields under a sheet or a loader,
 * where the text gets lost, and press buttons that are still moving.
 * Playwright has no hook before an action, so this replaces its methods. At an upgrade, check that `page.locator()` and
 * `getBy…()` still share one prototype: if they don't, journeys press too early and fail here and there.
 */
export function actAsCustomers(page: Page): void {
  const { keyboard } = page;
  const { press: pressKey, type } = keyboard;
  keyboard.press = async (...key) => {
    await focusAtRest(page);
    return pressKey.apply(keyboard, key);
  };
  keyboard.type = async (...text) => {
    await focusAtRest(page);
    return type.apply(keyboard, text);
  };

  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  if (taught.has(everyLocator)) return;
  taught.add(everyLocator);
  const { fill, click, dblclick, press, pressSequentially } = everyLocator;
  const everyPage: Page = Object.getPrototypeOf(page);
  const { goBack } = everyPage;
  everyPage.goBack = async function (this: Page, ...how) {
    await sheetsLeave(this);
    return goBack.apply(this, how);
  };
  everyLocator.fill = async function (this: Locator, text, how) {
    await inFront(this).first().waitFor({ timeout: how?.timeout });
    return fill.call(this, text, how);
  };
  everyLocator.click = async function (this: Locator, how) {
    await atRest(this.first(), how);
    return click.call(this, how);
  };
  everyLocator.dblclick = async function (this: Locator, how) {
    await atRest(this.first(), how);
    return dblclick.call(this, how);
  };
  everyLocator.press = async function (this: Locator, key, how) {
    await atRest(this.first(), how);
    return press.call(this, key, how);
  };
  everyLocator.pressSequentially = async function (this: Locator, text, how) {
    await atRest(this.first(), how);
    return pressSequentially.call(this, text, how);
  };
}
