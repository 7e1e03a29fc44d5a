type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** Ignores keys under a loader, except Tab. A field there keeps the focus, so that typing can go on afterwards. */
export const covered = {
  onKeyDownCapture(event: KeyPress) {
    if (event.key === 'Tab') return;
    event.preventDefault();
    event.stopPropagation();
  },
};
