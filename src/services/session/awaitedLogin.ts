/** How often the login has been shown. */
let shown = 0;

/** Called whenever the login is shown: a customer whose answer is still on its way isn't let in by it any more. */
export function callOffLogin(): void {
  shown += 1;
}

/** Called when a customer presses to log in. What it gives tells whether the login hasn't been shown anew since. */
export function awaitedLogin(): () => boolean {
  const before = shown;
  return () => shown === before;
}
