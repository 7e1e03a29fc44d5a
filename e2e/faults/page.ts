// Functions that tell what a customer can see and touch at the moment.
import type { Page } from '@playwright/test';

import type { Place } from './Journey.ts';

/**
 * Returns whether a loader or a placeholder is visible, on the topmost sheet if there is one. Both are recognised by
 * their endless animation.
 */
export const isWaiting = (page: Page) =>
  page
    .evaluate(() => {
      const top = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document;
      return document.getAnimations().some(({ effect }) => {
        const { target } = effect as KeyframeEffect;
        const isEndless = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        // Loaders on a pager's hidden pages don't count: these pages are inert, and only load once shown.
        const isSeen =
          target?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
          !target.closest('[inert]');
        return isEndless && isSeen && top.contains(target);
      });
    })
    .catch(() => true); // the call fails while the app restarts

/** Returns the topmost sheet, or the page if no sheet is open. */
export async function reachable(page: Page): Promise<{ place: Place; isSheet: boolean }> {
  const sheet = page.locator('dialog[open]').last();
  return (await sheet.count()) > 0 ? { place: sheet, isSheet: true } : { place: page, isSheet: false };
}
