type KeyPress = { key: string; preventDefault(): void };

/** How a keyboard moves a row. */
export const stepByKeys = (onStep: (way: -1 | 1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyPress) {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault(); // the page would scroll
    onStep(event.key === 'ArrowUp' ? -1 : 1);
  },
});
