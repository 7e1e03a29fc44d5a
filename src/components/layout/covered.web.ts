type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** The focus stays where it is under the loader, so that typing can go on afterwards; until then keys do nothing. */
export const covered = {
  onKeyDownCapture(event: KeyPress) {
    if (event.key === 'Tab') return;
    event.preventDefault();
    event.stopPropagation();
  },
};
