import type { Page } from '@playwright/test';

type Held = {
  /** The number of calls to hold back. Default: one. */
  times?: number;
  /** Answers the calls with this status instead of sending them to the bank. */
  status?: number;
};

/**
 * Holds back the next calls to an address until the journey calls the returned function. Unlike with a delay, what the
 * page shows meanwhile doesn't depend on the machine's speed.
 */
export async function holdBack(page: Page, address: RegExp, { times = 1, status }: Held = {}) {
  const { promise, resolve: letGo } = Promise.withResolvers<void>();
  let left = times; // counted here, since Playwright's own `times` would release all waiting calls with the last one
  await page.route(address, async (route) => {
    if (left === 0) return route.fallback();
    left -= 1;
    await promise;
    await (status ? route.fulfill({ status }) : route.continue());
  });
  return letGo;
}
