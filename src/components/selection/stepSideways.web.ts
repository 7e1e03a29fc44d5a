type KeyPress = { key: string; preventDefault(): void };

const ways: Readonly<Record<string, -1 | 1>> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

/** Lets the arrow keys change a value. */
export const stepSideways = (onStep: (way: -1 | 1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyPress) {
    const way = ways[event.key];
    if (!way) return;
    event.preventDefault(); // otherwise the page scrolls
    onStep(way);
  },
});
