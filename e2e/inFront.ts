import type { Locator } from '@playwright/test';

/**
 * Narrows a locator to what a customer can see and press. Each account's page has a button "Más", but only one page is
 * in front; under an open sheet nothing is. `inFront(page.getByText('Más')).click()`
 */
export const inFront = (found: Locator) =>
  found.and(
    found.page().locator(':visible:not([inert] *, [aria-hidden=true] *, body:has(dialog:modal) #root *)'),
  );
