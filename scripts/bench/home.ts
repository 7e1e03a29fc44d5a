import type { CDPSession, Page } from '@playwright/test';

import { PASSWORD } from '../../sandbox/customers.ts';
import type { Bench } from '../bench.ts';
import { slowFrame } from '../slowFrame.ts';

const ROUNDS = 50;

/** Logs in. Returns the milliseconds from the press on the button until the balance is shown. */
async function timeToBalance(page: Page): Promise<number> {
  await page.getByTestId('LoginScreen.inputUsername').fill('cliente');
  await page.getByTestId('LoginScreen.inputPassword').fill(PASSWORD);
  await page.evaluate(() => {
    const shown = new Promise<number>((resolve) => {
      const watch = ({ timeStamp }: PointerEvent) => {
        const look = () => {
          if (document.querySelector('[data-testid="amount"]')) resolve(performance.now() - timeStamp);
          else requestAnimationFrame(look);
        };
        look();
      };
      addEventListener('pointerdown', watch, { once: true });
    });
    Object.assign(window, { shown });
  });
  await page.getByTestId('LoginScreen.buttonLogin').tap();
  return page.evaluate(() => (window as unknown as { shown: Promise<number> }).shown);
}

async function usedMegabytes(devtools: CDPSession): Promise<number> {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return usedSize / 1024 / 1024;
}

async function goRound(page: Page): Promise<void> {
  await page.getByTestId('movements').first().tap();
  await page.getByTestId('MovementsFilterScreen.list').getByText('$').first().waitFor();
  await page.getByTestId('Header.back').tap();
  await page.getByTestId('MovementsFilterScreen.list').waitFor({ state: 'detached' });
}

export const home: Bench = {
  title: 'From the login to the home, scrolling it, and going to the movements and back',
  async measure({ page, devtools, url }) {
    await page.goto(url, { waitUntil: 'networkidle' });
    const balance = await timeToBalance(page);
    await page.getByText('Ver todos').first().waitFor();
    await page.waitForTimeout(1000);
    const frame = await slowFrame(page, '[data-testid="AccountPage.ARS"]');

    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await goRound(page);
    const before = await usedMegabytes(devtools);
    for (let round = 0; round < ROUNDS; round += 1) await goRound(page);
    const gained = (await usedMegabytes(devtools)) - before;
    return [
      { what: 'from the press to the balance', value: balance, unit: 'ms' },
      { what: 'a frame, the slowest 5 %', value: frame, unit: 'ms' },
      { what: `memory gained by ${ROUNDS} rounds`, value: gained, unit: 'MB', atMost: 5 },
    ];
  },
};
