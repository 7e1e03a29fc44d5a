import type { Page, Request } from '@playwright/test';

import { isWaiting } from '../../e2e/faults/page.ts';
import { inApp } from '../../e2e/inApp.ts';
import { PASSWORD } from '../../sandbox/customers.ts';
import type { Bench, Reading } from '../bench.ts';

/** The delay of each of the bank's answers: long compared with everything else that a page does. */
const LATE_MS = 1000;

/** The pages, each with the largest number of answers for which it may wait one after the other. */
const pages = [
  ['HomeStack', 'CreditCard', 2],
  ['TransferStack', 'TransfersHomeScreen', 2],
  ['CryptoStack', 'CryptoMainScreen', 2],
  ['LoansStack', 'LoanMainScreen', 2],
  ['FixedTermsStack', 'FixedTermsPendingsScreen', 1],
  ['SubeStack', 'SubeScreen', 1],
  ['ChargePhoneStack', 'ChargePhoneMainScreen', 1],
  ['PaymentsPMCStack', 'PaymentsHomeScreen', 1],
  ['DolarMepStack', 'InvestmentSelectorScreen', 1],
  ['DolarMepStack', 'DolarMepMainScreen', 1],
  ['FciStack', 'FciMainScreen', 1],
  ['AdiStack', 'AdiMainScreen', 1],
  ['CreditCardStack', 'CreditCardMainScreen', 1],
] as const;

async function settle(page: Page) {
  await page.waitForTimeout(LATE_MS / 3); // by then the page has opened, and nothing has been answered
  while (await isWaiting(page)) await page.waitForTimeout(20);
}

/** Counts the answers that `open` waits for one after the other: each is requested only after the one before. */
async function count(page: Page, what: string, atMost: number, open: () => Promise<void>): Promise<Reading> {
  let value = 0;
  const turns = new Map<Request, number>();
  const onRequest = (call: Request) => {
    const isAhead = /pageNumber=(?!1\b)/.test(call.url()); // loads more of a list before the customer gets there
    if (call.url().includes('/api/') && !isAhead) turns.set(call, value + 1);
  };
  const onAnswer = (call: Request) => {
    value = Math.max(value, turns.get(call) ?? 0);
  };
  page.on('request', onRequest).on('requestfinished', onAnswer);
  await open();
  page.off('request', onRequest).off('requestfinished', onAnswer);
  return { what, value, unit: '', atMost };
}

export const network: Bench = {
  title: 'Answers that a page waits for one after the other, each a second late',
  slowed: 1,
  async measure({ page, url }) {
    const allowed = page.waitForResponse(/flows-status/); // the login screen asks whether logins are enabled
    await page.goto(url, { waitUntil: 'networkidle' });
    await allowed;
    await page.getByTestId('LoginScreen.inputUsername').fill('cliente');
    await page.getByTestId('LoginScreen.inputPassword').fill(PASSWORD);
    const faults = `${url}/sandbox/faults`;
    await fetch(faults, {
      method: 'POST',
      body: JSON.stringify({ path: '**', delayMs: LATE_MS, times: 1e6 }),
    });

    const readings = [
      await count(page, 'from the login to the balance', 2, async () => {
        await page.getByTestId('LoginScreen.buttonLogin').tap();
        await page.getByTestId('amount').first().waitFor();
      }),
    ];
    await settle(page);
    for (const [stack, screen, atMost] of pages) {
      const open = async () => {
        await inApp(page, 'navigationRef', 'navigate', stack, { screen });
        await settle(page);
      };
      readings.push(await count(page, screen, atMost, open));
      // Closes the sheet with which some pages begin: it would hide whether the next page is loading.
      for (const sheet = page.locator('dialog[open]'); await sheet.count(); await page.waitForTimeout(300))
        await page.keyboard.press('Escape');
    }
    await fetch(faults, { method: 'DELETE' });
    return readings;
  },
};
