/** How often the login has been shown. */
let shown = 0;

/** Cancels any login in progress. Called whenever the login screen is shown. */
export function callOffLogin(): void {
  shown += 1;
}

/** Called when a login starts. The returned function tells whether that login is still wanted. */
export function awaitedLogin(): () => boolean {
  const before = shown;
  return () => shown === before;
}
