import type { Page } from '@playwright/test';

import type { Fault } from '../../sandbox/doors.ts';
import type { PracticeBank } from '../fixtures.ts';
import type { Ask } from './Journey.ts';

const LONGEST_MS = 20_000;

/** Follows the app's calls to the bank: `ask` makes one as the same customer, `quiet` waits until all have ended. */
export function followCalls(page: Page, bank: PracticeBank) {
  let authorization = '';
  let underWay = 0;
  let lastCall = Date.now();
  page.on('request', (request) => {
    const sent = request.headers().authorization;
    if (sent?.startsWith('Bearer')) authorization = sent;
    underWay += 1;
  });
  const hasEnded = () => {
    underWay -= 1;
    lastCall = Date.now();
  };
  page.on('requestfinished', hasEnded);
  page.on('requestfailed', hasEnded);

  /** Removes the planned faults while it loads data, since they are meant for the app. */
  const ask: Ask = async (path) => {
    const doors = `${bank.url}/sandbox/faults`;
    const waiting = (await (await fetch(doors)).json()) as Fault[];
    await fetch(doors, { method: 'DELETE' });
    const answer = await fetch(`${bank.url}/lumonet/api/v1/${path}`, { headers: { authorization } });
    for (const fault of waiting) await bank.fault(fault);
    return answer.json();
  };

  /** Waits until the app has made no call for a moment. */
  async function quiet() {
    const until = Date.now() + LONGEST_MS;
    while ((underWay > 0 || Date.now() - lastCall < 700) && Date.now() < until)
      await page.waitForTimeout(100);
  }

  return { ask, quiet };
}
