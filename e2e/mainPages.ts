import type { Page } from '@playwright/test';

import { isWaiting } from './faults/page.ts';
import { expect } from './fixtures.ts';
import { inApp } from './inApp.ts';

/** The stack and the screen of each feature's first page. */
export const mainPages = [
  ['HomeStack', 'Account'],
  ['HomeStack', 'CreditCard'],
  ['TransferStack', 'TransfersHomeScreen'],
  ['SubeStack', 'SubeScreen'],
  ['ChargePhoneStack', 'ChargePhoneMainScreen'],
  ['PaymentsPMCStack', 'PaymentsHomeScreen'],
  ['DolarMepStack', 'InvestmentSelectorScreen'],
  ['DolarMepStack', 'DolarMepMainScreen'],
  ['FciStack', 'FciMainScreen'],
  ['FixedTermsStack', 'FixedTermsPendingsScreen'],
  ['CryptoStack', 'CryptoMainScreen'],
  ['LoansStack', 'LoanMainScreen'],
] as const;

/** Waits until the page has loaded. */
export async function settle(page: Page) {
  await page.waitForTimeout(500);
  await expect.poll(() => isWaiting(page)).toBe(false);
}

/** Closes the sheets that have opened by themselves. */
export async function closeSheets(page: Page) {
  await settle(page);
  for (const sheet = page.locator('dialog:modal'); await sheet.count(); await settle(page))
    await page.keyboard.press('Escape');
}

/** Opens a page from wherever the customer is. */
export const openPage = (page: Page, stack: string, screen: string) =>
  inApp(page, 'navigationRef', 'navigate', stack, { screen });
