/** The next moment in which the app has nothing else to do. */
export const idle = () =>
  new Promise<void>((resolve) => {
    // Some browsers can't tell.
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 200);
  });
