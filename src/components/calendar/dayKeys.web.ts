type KeyPress = { key: string; preventDefault(): void };

/** Lets a keyboard move between the days. `onKey` returns whether it handled the key. */
export const dayKeys = (onKey: (key: string) => boolean) => ({
  onKeyDown(event: KeyPress) {
    if (onKey(event.key)) event.preventDefault(); // otherwise the page scrolls
  },
});
