let shown = 0;

/** The login stands there anew: who was still being let in stays out. */
export function callOffLogin(): void {
  shown += 1;
}

/** For who lets a customer in, from their press on: tells whether they still wait for it. */
export function awaitedLogin(): () => boolean {
  const before = shown;
  return () => shown === before;
}
