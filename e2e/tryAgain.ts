import type { Locator } from '@playwright/test';

import { expect, type PracticeBank } from './fixtures.ts';

/** Cancels the planned faults once the page offers to try again, and presses that button. */
export async function tryAgain(bank: PracticeBank, button: Locator) {
  await expect(button).toBeVisible();
  await bank.heal();
  await button.click();
}
