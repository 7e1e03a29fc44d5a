import type { Page } from '@playwright/test';

/** Scrolls the list around an element up and down. Returns the frame time that only 5 % of the frames exceed, in ms. */
export const slowFrame = (page: Page, selector: string) =>
  page.evaluate(async (selector) => {
    let scroller = document.querySelector(selector) as HTMLElement;
    while (
      scroller.scrollHeight <= scroller.clientHeight ||
      getComputedStyle(scroller).overflowY === 'visible'
    )
      scroller = scroller.parentElement as HTMLElement;
    const frames: number[] = [];
    let last = await new Promise(requestAnimationFrame);
    for (let step = 0; step < 240; step += 1) {
      scroller.scrollTop += step % 60 < 30 ? 12 : -12;
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    return frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)] ?? 0;
  }, selector);
