/** Does nothing: in browsers, the page goes on after such an error. */
export const restartAfterErrors: typeof import('./restartAfterErrors').restartAfterErrors = () => undefined;
