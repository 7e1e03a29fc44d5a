import type { Page } from '@playwright/test';

import { PASSWORD } from '../../sandbox/customers.ts';
import type { Bench } from '../bench.ts';
import { slowFrame } from '../slowFrame.ts';

const LIST = '[data-testid="MovementsFilterScreen.list"]';

async function logIn(page: Page, username: string) {
  await page.getByTestId('LoginScreen.inputUsername').fill(username);
  await page.getByTestId('LoginScreen.inputPassword').fill(PASSWORD);
  await page.getByTestId('LoginScreen.buttonLogin').tap();
  await page.getByText('Ver todos').first().waitFor();
  await page.waitForTimeout(1000);
}

/** Opens the movements from the home. Returns the milliseconds from the press until the first one is shown. */
async function timeToOpen(page: Page): Promise<number> {
  await page.evaluate((list) => {
    const opened = new Promise<number>((resolve) => {
      addEventListener(
        'pointerdown',
        ({ timeStamp }) => {
          const look = () => {
            if (document.querySelector(list)?.textContent?.includes('$'))
              resolve(performance.now() - timeStamp);
            else requestAnimationFrame(look);
          };
          look();
        },
        { once: true },
      );
    });
    Object.assign(window, { opened });
  }, LIST);
  await page.getByTestId('movements').first().tap();
  return page.evaluate(() => (window as unknown as { opened: Promise<number> }).opened);
}

/** Scrolls quickly down to the oldest movement, and counts the frames with a gap instead of a row. */
const rollDown = (page: Page) =>
  page.evaluate(async (selector) => {
    const list = document.querySelector(selector) as HTMLElement;
    const { top, height } = list.getBoundingClientRect();
    // A row and its parts contain a single amount; the elements behind the rows contain many or none.
    const isRow = (element: Element | null): boolean =>
      element !== null &&
      element !== list &&
      (element.textContent?.split('$').length === 2 || isRow(element.parentElement));
    const frames: number[] = [];
    let gaps = 0;
    let last = await new Promise(requestAnimationFrame);
    while (!list.textContent?.includes('Depósito inicial')) {
      list.scrollTop += 100;
      const seen = [0.2, 0.5, 0.8].map((part) => document.elementFromPoint(195, top + height * part));
      if (!seen.every(isRow)) gaps += 1;
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    frames.sort((a, b) => a - b);
    return { gaps, slow: frames[Math.floor(frames.length * 0.95)] ?? 0, pictures: frames.length };
  }, LIST);

export const movements: Bench = {
  title: 'Opening an account’s movements, and scrolling through 2,000 of them',
  async measure({ page, url }) {
    await page.goto(url);
    await logIn(page, 'comercio');
    const opening = await timeToOpen(page);
    const { gaps, slow, pictures } = await rollDown(page);
    await page.getByTestId('MovementsFilterScreen.list').evaluate((list) => list.scrollTo(0, 20_000));
    await page.waitForTimeout(1000);
    const frame = await slowFrame(page, LIST);
    return [
      { what: 'from the press to the first row', value: opening, unit: 'ms' },
      { what: 'a frame, the slowest 5 %', value: frame, unit: 'ms', atMost: 25 },
      { what: 'the same of a thrown list', value: slow, unit: 'ms' },
      { what: 'pictures with a gap', value: (100 * gaps) / pictures, unit: '%', atMost: 1 },
    ];
  },
};
