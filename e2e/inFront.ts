import type { Locator } from '@playwright/test';

/**
 * What of it a customer can see and press: the pages of the accounts lie side by side, and each has a button "Más"; under
 * an open sheet nothing of the page counts. `inFront(page.getByText('Más')).click()`
 */
export const inFront = (found: Locator) =>
  found.and(
    found.page().locator(':visible:not([inert] *, [aria-hidden=true] *, body:has(dialog:modal) #root *)'),
  );
