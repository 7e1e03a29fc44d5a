const pending = new Set<ReturnType<typeof setTimeout>>();

/**
 * A pause in what is going on, as between one sheet closing and the next opening. When the session ends meanwhile,
 * the promise stays open for good: nothing may appear over the login.
 */
export function timeout(ms: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => {
      pending.delete(timer);
      resolve();
    }, ms);
    pending.add(timer);
  });
}

/** For the end of a session. */
export function dropWaits(): void {
  for (const timer of pending) clearTimeout(timer);
  pending.clear();
}
