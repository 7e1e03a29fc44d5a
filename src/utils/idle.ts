/** Resolves as soon as the app is idle. */
export const idle = () =>
  new Promise<void>((resolve) => {
    // Some browsers have no `requestIdleCallback`.
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 200);
  });
