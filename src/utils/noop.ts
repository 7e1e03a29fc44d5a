/** The shared empty callback. Some components compare with it, to see that no action was given. */
export function noop(): void {}
