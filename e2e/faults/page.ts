// What a customer sees and can touch at a moment: isWaiting, reachable.
import type { Page } from '@playwright/test';

import type { Place } from './Journey.ts';

/**
 * Something moves for ever and can be seen, on the topmost sheet if there is one: a loader, or the grey place of what
 * is on its way.
 */
export const isWaiting = (page: Page) =>
  page
    .evaluate(() => {
      const top = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document;
      return document.getAnimations().some(({ effect }) => {
        const { target } = effect as KeyframeEffect;
        const isEndless = effect?.getTiming().iterations === Number.POSITIVE_INFINITY;
        // What lies behind the page is inert, and waits to be seen before it asks for anything.
        const isSeen =
          target?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
          !target.closest('[inert]');
        return isEndless && isSeen && top.contains(target);
      });
    })
    .catch(() => true); // the app is starting again

/** The topmost sheet, or else the page. */
export async function reachable(page: Page): Promise<{ place: Place; isSheet: boolean }> {
  const sheet = page.locator('dialog[open]').last();
  return (await sheet.count()) > 0 ? { place: sheet, isSheet: true } : { place: page, isSheet: false };
}
