/** Does nothing: in browsers, the page goes on after such an error. */
export const onUncaughtError: typeof import('./onUncaughtError').onUncaughtError = () => undefined;
