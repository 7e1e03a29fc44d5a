type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** A field keeps the focus under the loader, so that typing can go on afterwards. Until then keys do nothing. */
export const covered = {
  onKeyDownCapture(event: KeyPress) {
    if (event.key === 'Tab') return;
    event.preventDefault();
    event.stopPropagation();
  },
};
