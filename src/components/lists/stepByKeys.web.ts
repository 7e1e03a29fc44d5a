type KeyPress = { key: string; preventDefault(): void };

/** Lets a keyboard move a row. */
export const stepByKeys = (onStep: (way: -1 | 1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyPress) {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault(); // otherwise the page scrolls
    onStep(event.key === 'ArrowUp' ? -1 : 1);
  },
});
