type KeyPress = { key: string; preventDefault(): void };

/** How a keyboard moves from day to day. `onKey` tells whether it had a use for the key. */
export const dayKeys = (onKey: (key: string) => boolean) => ({
  onKeyDown(event: KeyPress) {
    if (onKey(event.key)) event.preventDefault(); // the page would scroll
  },
});
