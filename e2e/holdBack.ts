import type { Page } from '@playwright/test';

type Held = {
  /** How many calls wait. */
  times?: number;
  /** Answers them like this in the bank's place. */
  status?: number;
};

/**
 * Keeps the next calls of an address waiting until the journey lets them go: what is seen meanwhile then depends on no
 * machine's speed, as it would with a delay.
 */
export async function holdBack(page: Page, address: RegExp, { times = 1, status }: Held = {}) {
  const { promise, resolve: letGo } = Promise.withResolvers<void>();
  let left = times; // counted here: once the last route is used up, Playwright lets go of all that still wait
  await page.route(address, async (route) => {
    if (left === 0) return route.fallback();
    left -= 1;
    await promise;
    await (status ? route.fulfill({ status }) : route.continue());
  });
  return letGo;
}
