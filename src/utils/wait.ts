const pending = new Set<ReturnType<typeof setTimeout>>();

/**
 * Resolves after a pause, for instance between one sheet closing and the next opening. Never resolves if the session
 * ends meanwhile, so that nothing appears over the login.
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

/** Cancels every running `timeout` when the session ends. */
export function dropWaits(): void {
  for (const timer of pending) clearTimeout(timer);
  pending.clear();
}
